import { installPackages } from './prepare.mjs';

installPackages();
const { createServer } = await import('vite');
const server = await createServer({ mode: 'preview', server: { open: '/preview/index.html' } });
await server.listen();
console.log(`\n  Preview: ${server.resolvedUrls.local[0]}preview/index.html\n`);
