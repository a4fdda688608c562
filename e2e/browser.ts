import { chromium } from 'playwright-core';
import { preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    previewUrl: string;
    browserEndpoint: string;
  }
}

/** One server for the built preview and one browser for all test files. */
export default async function setup(project: TestProject) {
  const server = await preview({
    mode: 'preview',
    preview: { port: 0, open: false },
    logLevel: 'warn',
  });
  const browser = await chromium.launchServer({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  });
  project.provide('previewUrl', server.resolvedUrls!.local[0]!);
  project.provide('browserEndpoint', browser.wsEndpoint());
  return async () => {
    await browser.close();
    await server.close();
  };
}
