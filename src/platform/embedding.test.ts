import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { ALLOWED_HEADERS } from '../../preview/back-end/server.ts';
import { hostAnswers } from '../../preview/host/answers.ts';
import { defaults, routes } from '../../preview/host/settings.ts';
import { screenTable } from '../app/screen-table.ts';
import { tables } from '../strings/tables.ts';
import { decodeAnswer, decodeCall } from './codec.ts';
import { fromBase64 } from './host-port.ts';
import { CommonConfiguration } from './host-records.ts';
import { StreamPopupMaterial } from './materials.ts';

const guide = readFileSync('docs/embedding.md', 'utf8');
const section = (title: string) => guide.split(/^## /m).find(each => each.startsWith(title))!;
const rows = (text: string) => Array.from(text.matchAll(/^\| `(\w+)` +\|/gm), ([, name]) => name);

const sources = import.meta.glob<string>(['./*.ts', '!./*.test.ts', '!./debug-bridge.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const made = /\b(?:tell|ask|attempt|encodeCall|invokeMethod)\(\s*(?:CHANNEL, )?['`](.+?)['`]/g;
/** The names of all host calls in the module's source. Those of the key-value store exist for each `type`. */
const calls = Object.values(sources)
  .flatMap(source => Array.from(source.matchAll(made), ([, name]) => name!))
  .flatMap(name => ['Long', 'String'].map(type => name.replace(/\$\{type\}/, type)))
  .filter((name, place, all) => all.indexOf(name) === place)
  .sort();

test('the guide for host apps names every route, setting, language, call and header', () => {
  const screens = Object.keys(screenTable).sort();
  expect(rows(section('Configuration'))).toEqual(Object.keys(CommonConfiguration({})));
  expect(rows(section('Calls')).sort()).toEqual(calls);
  for (const route of screens) expect(section('Routes')).toContain(`\`${route}\``);
  for (const language of Object.keys(tables))
    expect(section('Configuration')).toContain(`"${language}"`);
  // the preview's host answers the same calls and opens the same screens
  expect(Object.keys(hostAnswers(defaults)).sort()).toEqual(calls);
  expect([...routes].sort()).toEqual(screens);
  for (const header of ALLOWED_HEADERS.split(',')) expect(guide).toContain(`\`${header}\``);
});

test('its banner has every field', () => {
  const [banner] = guide.match(/^\{\n {2}"materialInfo".*?^\}$/ms)!;
  expect(JSON.stringify(StreamPopupMaterial(JSON.parse(banner)))).toBe(
    JSON.stringify(JSON.parse(banner)),
  );
});

test('its example is a call and the answer to it', () => {
  const [call, answer] = Array.from(guide.matchAll(/^\{"(?:id|reply)".*\}$/gm), ([line]) =>
    JSON.parse(line),
  );
  expect(decodeCall(fromBase64(call.message)!)).toEqual({
    method: 'getHostNameByKey',
    args: 'membership',
  });
  expect(answer.reply).toBe(call.id);
  expect(decodeAnswer(fromBase64(answer.message)!)).toBe('https://member.example.com');
});
