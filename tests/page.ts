import type { Page } from 'playwright-core';
import type { stage } from '../src/engine/stage';
import { PageServer } from '../tools/pageServer';

declare global {
  interface Window {
    /** The page's own stage, for tests. */
    testStage: typeof stage;
  }
}

/** ms for what takes a second on a machine that has nothing else to do. */
const PATIENCE = 60_000;
/** ms for a page to come up: it is made of a thousand modules, which takes a minute where eight others work, too. */
export const OPENING = 150_000;
/** ms that a player looks at something before tapping at it: a tap that comes sooner may be a double. */
const PACE = 350;

export interface PageOptions {
  width?: number;
  height?: number;
  /** What the browser has stored before the page opens. */
  saved?: Record<string, string>;
  /** Runs before the page's own scripts. */
  script?: string;
}

export interface PagePoint {
  x: number;
  y: number;
}

/** A page with the stage on it, used as a player would: controls are found by their field name and touched where they are. */
export class StagePage {
  /** What the page has reported as an error. */
  readonly errors: string[] = [];

  private constructor(
    private readonly server: PageServer,
    readonly page: Page,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.message));
  }

  /** Opens the game, or a page of tests/pages by its name, and waits until something stands on the stage. */
  static async open(name = '', options: PageOptions = {}): Promise<StagePage> {
    const server = await PageServer.start();
    return StagePage.openAt(server, server.address + (name && `tests/pages/page.html?${name}`), options);
  }

  /** Opens the website that makeBuild() has made. */
  static async openSite(options: PageOptions = {}): Promise<StagePage> {
    const server = await PageServer.startSite();
    return StagePage.openAt(server, `${server.address}?test`, options);
  }

  private static async openAt(
    server: PageServer,
    address: string,
    { width = 1334, height = 750, saved = {}, script = '' }: PageOptions,
  ): Promise<StagePage> {
    const context = await server.browser.newContext({ viewport: { width, height }, hasTouch: true });
    context.setDefaultTimeout(PATIENCE);
    context.setDefaultNavigationTimeout(OPENING);
    await context.addInitScript((texts) => {
      for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
    }, saved);
    await context.addInitScript(script);
    const opened = new StagePage(server, await context.newPage());
    await opened.page.goto(address);
    await opened.ready();
    return opened;
  }

  /** The same page on another device, which has stored nothing of this one's. */
  openDevice(options: PageOptions = {}): Promise<StagePage> {
    return StagePage.openAt(this.server, this.page.url(), options);
  }

  /** Another tab of the same browser, at the same address. */
  async openTab(): Promise<StagePage> {
    const opened = new StagePage(this.server, await this.page.context().newPage());
    await opened.page.goto(this.page.url());
    await opened.ready();
    return opened;
  }

  /** Does what makes the page begin anew, and waits until it has. */
  async reload(act: () => Promise<unknown>) {
    await Promise.all([this.page.waitForEvent('load', { timeout: OPENING }), act()]);
    await this.ready();
  }

  /** Waits, after a reload too, until something stands on the stage. */
  async ready() {
    try {
      await this.page.waitForFunction(() => window.testStage?.root.numChildren > 0, undefined, { timeout: OPENING });
    } catch {
      await this.close();
      throw new Error(`The stage stays empty. ${this.errors.join('\n')}`);
    }
  }

  /** Waits until a control is to be seen. */
  async see(name: string, timeout = PATIENCE) {
    await this.page.waitForFunction((wanted) => window.testStage.topmost(wanted) !== undefined, name, { timeout });
  }

  async close() {
    await this.server.stop();
  }

  /** The middle of a control on the page, or another place in it, given as fractions of its size. */
  async place(name: string, acrossFraction = 0.5, downFraction = 0.5): Promise<PagePoint> {
    return this.page.evaluate(
      ([wanted, across, down]) => {
        const control = window.testStage.topmost(wanted);
        if (!control) throw new Error(`No control "${wanted}" is to be seen`);
        const { width, height } = control;
        return window.testStage.toScreen(control.toStagePoint({ x: width * across, y: height * down }));
      },
      [name, acrossFraction, downFraction] as const,
    );
  }

  /** What a control says of itself, its text say. */
  async read(name: string, property: string): Promise<unknown> {
    return this.page.evaluate(
      ([wanted, key]) => {
        const control = window.testStage.topmost(wanted);
        return control && Reflect.get(control, key);
      },
      [name, property] as const,
    );
  }

  /** Waits until the control stands still: windows jump up as they open. */
  async tap(name: string, acrossFraction?: number, downFraction?: number) {
    let { x, y } = await this.place(name, acrossFraction, downFraction);
    for (let moves = true; moves; ) {
      await this.frames(2);
      const now = await this.place(name, acrossFraction, downFraction);
      moves = Math.hypot(now.x - x, now.y - y) > 1;
      ({ x, y } = now);
    }
    await new Promise((next) => setTimeout(next, PACE));
    await this.page.touchscreen.tap(x, y);
    await this.frames(2);
  }

  /** Puts a finger on a control, moves it by this many pixels of the page, and lifts it once something has happened. */
  async drag(name: string, byX: number, byY: number, until?: () => Promise<unknown>) {
    const { x, y } = await this.place(name);
    const session = await this.page.context().newCDPSession(this.page);
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: PagePoint[]) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints: points });
    const steps = byX || byY ? 8 : 0;
    await send('touchStart', [{ x, y }]);
    try {
      for (let step = 1; step <= steps; step++) {
        await send('touchMove', [{ x: x + (byX * step) / steps, y: y + (byY * step) / steps }]);
        await this.frames(1);
      }
      await until?.();
    } finally {
      await send('touchEnd', []);
      await session.detach();
    }
    await this.frames(2);
  }

  /** Taps a text input and types into it. */
  async type(name: string, text: string) {
    await this.tap(name);
    await this.page.keyboard.type(text);
    await this.frames(2);
  }

  /** Waits until the page has drawn this often. */
  async frames(count: number) {
    await this.page.evaluate(async (left) => {
      for (let i = 0; i < left; i++) await new Promise((next) => requestAnimationFrame(next));
    }, count);
  }

  async picture(path: string) {
    await this.page.screenshot({ path });
  }
}
