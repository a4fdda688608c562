import { redactText } from '../platform/redact.ts';
import { isDevBuildType } from './common-model.ts';
import type { HttpAnswer, HttpError } from './http-error.ts';
import * as logan from './logan.ts';

const bodyText = (body: unknown) => (typeof body === 'string' ? body : JSON.stringify(body));

export function logRequest(method: string, url: string, headers: Headers, body: string | null) {
  logan.network(`--> ${method} ${url}\n${body}`);
  print(`--> ${method} ${url}`, headers, body);
}

export function logAnswer(method: string, url: string, headers: Headers, answer: HttpAnswer) {
  const body = bodyText(answer.body);
  logan.network(`<-- ${method} ${answer.status} ${url}\n${body}`);
  print(`<-- ${method} ${answer.status} ${url}`, headers, body);
}

export function logFailure(method: string, url: string, { kind, message, answer }: HttpError) {
  const status = answer ? `${answer.status} ` : '';
  const body = answer ? `\n${bodyText(answer.body)}` : '';
  const line = `<-- ${method} ${status}${url}${body}\n${kind}: ${message}`;
  logan.network(line);
  print(line);
}

const PIECE = 800;

/** For developers only; their devices' logs cut long lines, so these come in pieces. */
function print(title: string, headers = new Headers(), body: string | null = null) {
  if (!isDevBuildType.value) return;
  const lines = [title];
  headers.forEach((value, name) => {
    if (!/^(authorization|tradetoken)$/.test(name)) lines.push(`${name}: ${value}`);
  });
  if (body !== null) lines.push(body);
  for (const line of lines.map(redactText))
    for (let at = 0; at < line.length; at += PIECE) console.log(line.slice(at, at + PIECE));
}
