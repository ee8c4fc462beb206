import { writeFileSync } from 'node:fs';
import { settled } from '../../tests/settled';
import { openStation, play } from '../../tests/stationPage';

const SIZE = { width: 1600, height: 900 };
/** With it the picture is sharp, and yet comes soon. */
const QUALITY = 82;
/** Frames until all that was built is drawn. */
const DRAWING = 60;
const SCRIPT = `
import { furnish } from '/tools/look/sampleStation.ts';
furnish();`;
/** The tasks that a player of some days is through with. */
const DONE = [530, 531, 533, 537, 516, 535, 536, 502, 527, 508, 513, 514, 509].map((Id) => ({
  Id,
  CompleteNum: 1,
  IsGetAward: true,
}));

/** Draws the station in play, as the README begins with it. */
export async function lookAtStation(file: string) {
  const save = { ...settled, FarId: 9003, Level: 14, FirstJet: false, nTaskProgressList: DONE };
  const game = await openStation(SCRIPT, { ...SIZE, saved: { GameSave_vorlenia: JSON.stringify(save) } });
  try {
    await play(game, DRAWING);
    const session = await game.page.context().newCDPSession(game.page);
    const { data } = await session.send('Page.captureScreenshot', { format: 'webp', quality: QUALITY });
    writeFileSync(file, data, 'base64');
    console.log(`The station is in ${file}`);
  } finally {
    await game.close();
  }
}
