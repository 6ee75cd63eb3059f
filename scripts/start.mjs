/*
 * Builds the page if it is out of date and serves it from the local backend. The server is loaded
 * only after install, since tsx, which reads its TypeScript, is itself a package.
 */
import { buildPage, pageFolder } from './lib/bundle.mjs';
import { fail, install } from './lib/steps.mjs';

install();
await buildPage();

const { require } = await import('tsx/cjs/api');
const { startBackend, optionsFromEnvironment } = require('../server/index.ts', import.meta.url);
const start = (port) => startBackend({ ...optionsFromEnvironment(), pageFolder, port });

/**
 * If the port is taken, port 0 lets the system pick a free one. Other errors pass on to the last
 * catch.
 */
const backend = await start(Number(process.env.PORT ?? 8080))
  .catch((error) => (error.code === 'EADDRINUSE' ? start(0) : Promise.reject(error)))
  .catch((error) => fail(`The local server could not start: ${error.message}`));
console.log(`Ready: ${backend.url}`);
