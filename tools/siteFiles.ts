import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { RequestListener } from 'node:http';
import { extname, resolve } from 'node:path';
import { TRIALS } from './makeBuild';

const SITE = resolve(TRIALS, 'dist');
const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.wasm': 'application/wasm',
};

/** Answers with the files that makeBuild() made, as web servers do that know compressed ones and are set as the README says. */
export const siteFiles: RequestListener = async ({ url = '/' }, reply) => {
  const { pathname } = new URL(url, 'http://site');
  const file = resolve(SITE, `.${pathname.endsWith('/') ? `${pathname}index.html` : pathname}`);
  const cacheControl = file.endsWith('.html') ? 'no-cache' : 'max-age=31536000, immutable';
  if (!existsSync(file)) {
    // Many servers send their headers with errors, too, whatever the README asks for.
    reply.writeHead(404, { 'cache-control': cacheControl }).end();
    return;
  }
  const isCompressed = existsSync(`${file}.br`);
  reply.writeHead(200, {
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
    'cache-control': cacheControl,
    ...(isCompressed && { 'content-encoding': 'br' }),
  });
  reply.end(await readFile(isCompressed ? `${file}.br` : file));
};
