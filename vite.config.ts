import { defineConfig } from 'vitest/config';

export default defineConfig({
  base: './',
  envPrefix: 'CORVAN_',
  build: { target: 'es2022', assetsInlineLimit: 0 },
  test: { name: 'unit', environment: 'happy-dom', include: ['src/**/*.test.{ts,tsx}'] },
});
