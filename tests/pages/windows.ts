import { EventCenter } from '../../src/base/EventCenter';
import { Screens } from '../../src/core/Screens';
import { engine, physics, pictures, spaceRenderer, stage, touchInput } from '../../src/engine';
import { startGame } from '../../src/game/startGame';
import { enterStation, openSample, screenNames } from '../../tools/look/sampleScreens';
import { settled } from '../settled';
import { countOpenPictures } from './countOpenPictures';
import type { Figure } from './measure';

/** The station with its windows: how long they take to open, and how much room their pictures need. */

/** ms for which a finger stays. */
const TAP = 80;
/** ms after which all have left that nobody looks at. */
const REST = 100_000;
/** Pictures of the screen after which a window has come, or doesn't. */
const MOST_FRAMES = 60;

const frame = () => new Promise<number>(requestAnimationFrame);

async function frames(count: number) {
  for (let i = 0; i < count; i++) await frame();
}

/** ms from the finger's release until the window is drawn. */
async function tap(name: string): Promise<number | undefined> {
  const button = stage.topmost(name);
  if (!button) return undefined;
  const before = new Set(stage.views);
  const { x, y } = stage.toScreen(button.toStagePoint({ x: button.width / 2, y: button.height / 2 }));
  touchInput.down(1, x, y);
  const pressed = performance.now();
  while (performance.now() < pressed + TAP) await frame();
  const released = performance.now();
  touchInput.up(1, x, y);
  for (let i = 0; i < MOST_FRAMES; i++) {
    await frame();
    if (stage.views.some((view) => !before.has(view) && view.visible && view.alpha > 0)) {
      // The frame in which it is drawn ends with the next one's beginning.
      await frame();
      return performance.now() - released;
    }
  }
  return undefined;
}

/** On average over the HUD's buttons. */
async function timeWindows(): Promise<number> {
  const times: number[] = [];
  for (const { button } of Screens.Buttons) {
    const took = button === 'getgoldBtn' ? undefined : await tap(button);
    if (took !== undefined) times.push(took);
    EventCenter.Ins.event(EventCenter.kCloseUI);
    await frames(10);
  }
  return times.reduce((sum, time) => sum + time, 0) / times.length;
}

async function openAll() {
  for (const name of screenNames) (await openSample(name)).close();
}

async function bench(): Promise<Figure[]> {
  const atStation = openPictures();
  const first = await timeWindows();
  await openAll();
  const afterAll = openPictures();
  await new Promise((next) => setTimeout(next, REST));
  const later = openPictures();
  return [
    ['a window, from the tap until it is drawn', first],
    ['  the second time', await timeWindows()],
    ['MB of open pictures at the station', atStation],
    ['  after all windows', afterAll],
    ['  a little later', later],
  ];
}

const openPictures = countOpenPictures();
const canvas = document.querySelector('canvas');
if (!canvas) throw new Error('No canvas');
localStorage.setItem('GameSave_vorlenia', JSON.stringify(settled));
await engine.start(canvas);
// The game's own page has it as a picture of the page.
const background = new Image();
background.src = 'GameLoading/loading_bg.jpg';
await background.decode();
pictures.addDrawn('GameLoading/loading_bg.jpg', background);
await physics.init();
startGame();
while (!stage.topmost('startBtn')) await frame();
await enterStation();
await frames(10);
// The processor draws here, and would take its time for the space.
spaceRenderer.resize(266, 150);
spaceRenderer.render = () => {
  spaceRenderer.webgl.resetState();
  spaceRenderer.webgl.clear();
};
Object.assign(window, { bench, openAll, openPictures });
