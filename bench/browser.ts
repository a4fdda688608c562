import { chromium } from 'playwright-core';
import type { TestProject } from 'vitest/node';
import { executablePath } from '../e2e/chromium.ts';

declare module 'vitest' {
  interface ProvidedContext {
    browserEndpoint: string;
  }
}

/** One browser for all measurements, which run one after the other. */
export default async function setup(project: TestProject) {
  const browser = await chromium.launchServer({ executablePath });
  project.provide('browserEndpoint', browser.wsEndpoint());
  return () => browser.close();
}
