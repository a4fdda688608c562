import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { openPhone } from './phone.ts';

test('a build tells which settings are missing or have a wrong form', () => {
  const settings = {
    CORVAN_BODY_KEY: 'too short',
    CORVAN_MEDIA_SITE: 'https://media.example/',
    CORVAN_AUSTRALIAN_SITE: 'https://au.example',
    CORVAN_HOTLINE: '',
  };
  const { status, stderr } = spawnSync('npx', ['vite', 'build', '--outDir', '.cache/unused'], {
    encoding: 'utf8',
    env: { ...process.env, ...settings },
  });
  expect(status).toBe(1);
  expect(stderr).toContain('CORVAN_HOTLINE has no value');
  expect(stderr).toContain('CORVAN_BODY_KEY is not 16 ASCII characters');
  expect(stderr).toContain('CORVAN_MEDIA_SITE is not an https address without a path');
  expect(stderr).not.toContain('CORVAN_AUSTRALIAN_SITE');
});

test('the module hands on what it depends on, with the licences, and no tool of its tests', () => {
  const licences = readFileSync('.cache/preview/licences.md', 'utf8');
  const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8'));
  for (const name of Object.keys(packages[''].dependencies))
    expect(licences).toMatch(new RegExp(`^## ${name} - .*\n\n.*(license|copyright)`, 'im'));
  const names = Array.from(licences.matchAll(/^## (\S+) - /gm), ([, name]) => name);
  expect(names.filter(name => packages[`node_modules/${name}`].dev)).toEqual([]);
});

test('the simulated host brings no part of the module that would take its answers', async () => {
  const { page, close } = await openPhone();
  const code = await page.evaluate(async () => {
    const files = performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.includes('/preview/assets/'));
    return (
      await Promise.all(files.map(({ name }) => fetch(name).then(file => file.text())))
    ).join();
  });
  expect(code).toContain('corvanInitialRoute');
  expect(code).not.toMatch(/["'`]getCommonConfiguration["'`]/);
  await close();
});
