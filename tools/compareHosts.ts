import { MiniGame } from '../standins/mini/MiniGame';
import { StagePage } from '../tests/page';
import { settled } from '../tests/settled';
import { makeBuild } from './makeBuild';

const ROUNDS = 5;
interface Run {
  /** ms from the program's first line to the first screen. */
  start: number;
  picture: number;
}

const saved = { GameSave_vorlenia: JSON.stringify(settled) };

/** ms from one picture to the next. */
const pictureTime = (world: { evaluate(code: string): Promise<unknown> }) =>
  world.evaluate(`new Promise((done) => {
    const [start, count] = [Date.now(), 100];
    let drawn = 0;
    requestAnimationFrame(function next() {
      if (++drawn < count) requestAnimationFrame(next);
      else done((Date.now() - start) / count);
    });
  })`);

async function playWebsite(): Promise<Run> {
  const game = await StagePage.openSite({ width: 667, height: 375, saved });
  await game.see('startBtn');
  const start = Date.now() - (await game.page.evaluate<number>('performance.timeOrigin'));
  await game.tap('startBtn');
  await game.see('imgJoystickBar');
  const picture = Number(await pictureTime(game.page));
  await game.close();
  return { start, picture };
}

async function playPackage(): Promise<Run> {
  const game = await MiniGame.open('wx', { saved, hasPacks: 'ours' });
  await game.see('startBtn');
  const began = "performance.timeOrigin + performance.getEntriesByName('running')[0].startTime";
  const start = Date.now() - (await game.page.evaluate<number>(began));
  await game.tap('startBtn');
  await game.see('imgJoystickBar');
  const picture = Number(await pictureTime(game.world));
  await game.close();
  return { start, picture };
}

const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1];

/** Prints how long the website and WeChat's package take, in turn, so that the machine's other work hits both alike. */
export async function compareHosts() {
  makeBuild();
  await MiniGame.make('wx');
  const ways: { name: string; play(): Promise<Run>; runs: Run[] }[] = [
    { name: 'website', play: playWebsite, runs: [] },
    { name: "WeChat's package", play: playPackage, runs: [] },
  ];
  for (let round = 0; round < ROUNDS; round++) for (const { play, runs } of ways) runs.push(await play());
  console.log(`${''.padEnd(20)}  ms to the first screen, for a picture`);
  for (const { name, runs } of ways) {
    const [start, picture] = [median(runs.map((run) => run.start)), median(runs.map((run) => run.picture))];
    console.log(`${name.padEnd(20)} ${start.toFixed(0).padStart(22)} ${picture.toFixed(1).padStart(14)}`);
  }
}
