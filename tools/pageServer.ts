import { type Browser, chromium } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { BROWSER_ARGS, findBrowser } from './browser.mjs';

/** Serves the game's sources and pages to a browser of this machine. */
export class PageServer {
  private constructor(
    private readonly server: ViteDevServer,
    readonly browser: Browser,
    readonly address: string,
  ) {}

  static async start(): Promise<PageServer> {
    const executablePath = findBrowser();
    if (!executablePath) throw new Error('No Chromium found: install it, or name its file in CHROMIUM');
    const server = await createServer({
      logLevel: 'error',
      // A missing file is missing, and not the game's own page.
      appType: 'mpa',
      server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    });
    await server.listen();
    const address = server.resolvedUrls?.local[0];
    if (!address) throw new Error('The pages have no address');
    const browser = await chromium.launch({ executablePath, args: [...BROWSER_ARGS, '--no-sandbox'] });
    return new PageServer(server, browser, address);
  }

  async stop() {
    await this.browser.close();
    await this.server.close();
  }
}
