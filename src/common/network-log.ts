/*
 * Writes the stages of an HTTP exchange to two places: the log, through `logan`, and the console,
 * through `print`. The headers of a request or an answer go to the console alone.
 */
import { redact } from '../platform/redact.ts';
import { isDevBuildType } from './common-model.ts';
import type { HttpError } from './http-error.ts';
import * as logan from './logan.ts';
import type { RawAnswer } from './transport.ts';

type Text = string | null | undefined;

export function logRequest(method: string, url: string, headers: Headers, body: Text) {
  logan.network(`--> ${method} ${url}\n${body}`);
  print(`--> ${method} ${url}`, headers, body);
}

export function logAnswer(method: string, url: string, { status, headers }: RawAnswer, body: Text) {
  logan.network(`<-- ${method} ${status} ${url}\n${body}`);
  print(`<-- ${method} ${status} ${url}`, headers, body);
}

export function logFailure(
  method: string,
  url: string,
  { kind, message, answer }: HttpError,
  body: Text,
) {
  // Without an answer there is no status, so the line keeps just the kind and message and `body`
  // is dropped.
  const line = answer
    ? `<-- ${method} ${answer.status} ${url}\n${body}\n${kind}: ${message}`
    : `<-- ${method} ${url}\n${kind}: ${message}`;
  logan.network(line);
  print(line);
}

const PIECE = 800;

/** Prints in developer builds. Devices' logs cut long lines, so they are printed in pieces. */
function print(title: string, headers = new Headers(), body?: Text) {
  // Checked on each call, so a change of build type takes effect at once.
  if (!isDevBuildType.value) return;
  const lines = [title];
  headers.forEach((value, name) => {
    if (!/^(authorization|tradetoken)$/.test(name)) lines.push(`${name}: ${value}`);
  });
  if (body) lines.push(body);
  // Redacts whole lines before cutting, since a match could straddle two pieces. 2000 characters
  // print as 800, 800 and 400.
  for (const line of lines.map(redact))
    for (let at = 0; at < line.length; at += PIECE) console.log(line.slice(at, at + PIECE));
}
