import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Page } from 'playwright-core';
import { GameServer } from '../../standins/server/GameServer';
import { settled } from '../../tests/settled';
import { PageServer } from '../pageServer';
import { fillWorld } from './fillWorld';

declare global {
  interface Window {
    samples: typeof import('./sampleScreens');
    closeSample(): void;
  }
}

const SIZES = [
  { width: 844, height: 390 },
  { width: 1334, height: 750 },
];
const [COLUMNS, ROWS, CAPTION] = [2, 3, 30];
/** ms for what a window shows to come and to be drawn. */
const SETTLING = 400;
const PATIENCE = 150_000;
const SCRIPT = `
import * as samples from '/tools/look/sampleScreens.ts';
await samples.enterStation();
window.samples = samples;`;

interface Shot {
  name: string;
  picture: Buffer;
}

/** Draws every screen, opened in a running station, on sheets in this folder. */
export async function lookAtAll(folder = 'build/look', names = '.') {
  const gameServer = await GameServer.start();
  process.env.VITE_SERVER_URL = `http://${gameServer.address}/`;
  process.env.VITE_CHAT_URL = `ws://${gameServer.chatAddress}`;
  const server = await PageServer.start();
  mkdirSync(folder, { recursive: true });
  try {
    for (const size of SIZES) {
      const shots = await shootAll(server, gameServer, size, new RegExp(names));
      for (let first = 0; first < shots.length; first += COLUMNS * ROWS) {
        const file = join(folder, `${size.width}-${String(first / COLUMNS / ROWS + 1).padStart(2, '0')}.png`);
        writeFileSync(file, await sheet(shots.slice(first, first + COLUMNS * ROWS), size));
      }
    }
    console.log(`All screens are in ${folder}`);
  } finally {
    await server.stop();
    await gameServer.stop();
  }
}

async function shootAll(server: PageServer, gameServer: GameServer, viewport: (typeof SIZES)[0], wanted: RegExp) {
  const page = await server.browser.newPage({ viewport, hasTouch: true });
  page.setDefaultTimeout(PATIENCE);
  page.on('pageerror', (error) => console.error(error.message));
  const save = JSON.stringify({ ...settled, FarId: 9004 });
  await page.addInitScript((text) => localStorage.setItem('GameSave_vorlenia', text), save);
  await page.goto(server.address);
  await page.waitForFunction(() => window.testStage?.topmost('startBtn') !== undefined);
  await page.addScriptTag({ type: 'module', content: SCRIPT });
  await page.waitForFunction(() => window.samples !== undefined);
  fillWorld(gameServer);
  const names = await page.evaluate(() => window.samples.screenNames);
  const shots: Shot[] = [];
  for (const name of names) {
    if (wanted.test(name)) shots.push({ name, picture: await shoot(page, name) });
  }
  await page.close();
  return shots;
}

async function shoot(page: Page, name: string): Promise<Buffer> {
  try {
    await page.evaluate(async (one) => {
      window.closeSample = (await window.samples.openSample(one)).close;
    }, name);
  } catch (fault) {
    console.error(`${name}: ${fault}`);
  }
  await page.waitForTimeout(SETTLING);
  const picture = await page.screenshot();
  await page.evaluate(() => window.closeSample());
  return picture;
}

async function sheet(shots: readonly Shot[], { width, height }: (typeof SIZES)[0]): Promise<Buffer> {
  const canvas = createCanvas(COLUMNS * width, Math.ceil(shots.length / COLUMNS) * (height + CAPTION));
  const context = canvas.getContext('2d');
  context.font = `${CAPTION * 0.8}px sans-serif`;
  context.fillStyle = '#1b2233';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.fillStyle = '#ffffff';
  for (const [index, { name, picture }] of shots.entries()) {
    const [x, y] = [(index % COLUMNS) * width, Math.floor(index / COLUMNS) * (height + CAPTION)];
    context.fillText(name, x + 8, y + CAPTION * 0.75);
    context.drawImage(await loadImage(picture), x, y + CAPTION);
  }
  return canvas.toBuffer('image/png');
}
