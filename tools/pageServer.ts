import { createServer as createHttpServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type Browser, chromium } from 'playwright-core';
import { createServer } from 'vite';
import { findBrowser } from './browser.mjs';
import { siteFiles } from './siteFiles';

/** WebGL on the processor, as machines without a graphics card need it. */
const GRAPHICS = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'];

/** Serves the game to a browser of this machine. */
export class PageServer {
  private constructor(
    private readonly server: { close(): unknown },
    readonly browser: Browser,
    readonly address: string,
  ) {}

  /** The game's sources and pages. */
  static async start(): Promise<PageServer> {
    const browser = await openBrowser();
    const server = await servePages();
    const address = server.resolvedUrls?.local[0];
    if (!address) throw new Error('The pages have no address');
    return new PageServer(server, browser, address);
  }

  /** The website that makeBuild() has made. */
  static async startSite(): Promise<PageServer> {
    const browser = await openBrowser();
    const { server, address } = await serve(siteFiles);
    return new PageServer(server, browser, address);
  }

  async stop() {
    await this.browser.close();
    await this.server.close();
  }
}

/** The first one on a machine makes the libraries ready for browsers, which the next ones find. */
export async function servePages() {
  const server = await createServer({
    logLevel: 'error',
    // A missing file is missing, and not the game's own page.
    appType: 'mpa',
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
  });
  return server.listen();
}

/** Answers this machine's browsers. */
export async function serve(answer: RequestListener) {
  const server = createHttpServer(answer);
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  const { port } = server.address() as AddressInfo;
  return { server, address: `http://127.0.0.1:${port}/` };
}

export function openBrowser(): Promise<Browser> {
  const executablePath = findBrowser();
  if (!executablePath) throw new Error('No Chromium found: install it, or name its file in CHROMIUM');
  return chromium.launch({ executablePath, args: [...GRAPHICS, '--no-sandbox'] });
}
