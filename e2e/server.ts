import { preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    previewUrl: string;
  }
}

/** One server for the built preview. */
export default async function setup(project: TestProject) {
  const server = await preview({
    mode: 'preview',
    preview: { port: 0, open: false },
    logLevel: 'warn',
  });
  project.provide('previewUrl', server.resolvedUrls!.local[0]!);
  return () => server.close();
}
