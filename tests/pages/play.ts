/*
 * Starts the game from a stored save, waits for its start button and then offers window.bench.
 * That function first takes the cost of a picture with 50 and with 3,000 added blocks, by the
 * graphics process's working time, which window.graphicsTime has to supply. Then it steps through
 * the long play, frame by frame. The order matters: the long play wraps the WebGL methods for good
 * and shrinks the picture to 64 x 36.
 */
import { EventCenter } from '../../src/base/EventCenter';
import { GameRoot } from '../../src/core/GameRoot';
import { PlayerAttribute } from '../../src/core/PlayerAttribute';
import { Screens } from '../../src/core/Screens';
import { engine, physics, spaceRenderer, stage, stageRenderer, touchInput } from '../../src/engine';
import { startGame } from '../../src/game/startGame';
import { BuildingConfig } from '../../src/station/BuildingConfig';
import { BuildingUtil } from '../../src/station/BuildingUtil';
import { HomeBuildingSave } from '../../src/station/HomeBuildingSave';
import { SpaceAreaScene } from '../../src/world/SpaceAreaScene';
import { settled } from '../settled';
import type { Figure } from './measure';

declare global {
  interface Window {
    /** ms that the process has worked which draws. */
    graphicsTime(): Promise<number>;
  }
}

/** The whole game at the player's station: what a phone's picture costs, and the longest frames in ten minutes of play. */

const BLOCKS = [1101, 1111, 1115, 1116, 1117, 1121, 1131, 1230];
const MINUTES = 10;
/** A picture is drawn with every so many frames, since the processor draws it. */
const DRAWN = 10;
const KEYS = ['KeyW', 'KeyA', 'KeyS', 'KeyD'];

/** An even number: shadows are drawn with every other one. */
const PICTURES = 8;

/**
 * A timeout lets the browser get on with loading and events between frames, which awaiting a
 * settled promise would not.
 */
const breathe = () => new Promise((next) => setTimeout(next));

/** As many blocks around the station that a new player has. */
function stationOf(count: number) {
  // The blocks form a square one level down, around the middle. For 50 the side is 8, so x runs
  // from -4 to 3 and z from -4 to 2.
  const side = Math.ceil(Math.sqrt(count));
  const blocks = Array.from({ length: count }, (_, i) => {
    const config = BuildingConfig.GetBuildingConfigWithID(BLOCKS[i % BLOCKS.length]);
    const cell = { x: (i % side) - (side >> 1), y: -1, z: Math.floor(i / side) - (side >> 1) };
    // An ID without a config gives an empty list, which flat() drops, so there may be fewer blocks
    // than asked for.
    return config ? [BuildingUtil.CreateBuildingInfo(config, cell)] : [];
  });
  return [...HomeBuildingSave.FirstBuildings(), ...blocks.flat()];
}

async function enterStation(blocks: number): Promise<SpaceAreaScene> {
  HomeBuildingSave.BuildingSave = stationOf(blocks);
  GameRoot.Ins.onEnterSpaceAreaScene();
  for (;;) {
    // The engine is paused while the bench runs, so the level gets on only by these steps.
    engine.step();
    await breathe();
    const level = GameRoot.Ins._ModleLevelScene;
    if (level instanceof SpaceAreaScene && level.isInit) return level;
  }
}

/** What the graphics card has to do for a picture; the processor does it here, on several of its cores. */
async function pictureOf(blocks: number): Promise<Figure> {
  await enterStation(blocks);
  const { context, webgl } = spaceRenderer;
  const pixel = new Uint8Array(4);
  let triangles = 0;
  let calls = 0;
  const draw = async (pictures: number) => {
    for (let i = 0; i < pictures; i++) {
      engine.step();
      spaceRenderer.render();
      // Read between the two renderers, so that the numbers are those of the space picture.
      ({ calls, triangles } = webgl.info.render);
      stageRenderer.render();
      // WebGL only queues its commands. Reading a pixel back makes the page wait until the picture
      // is really drawn.
      context.readPixels(0, 0, 1, 1, context.RGBA, context.UNSIGNED_BYTE, pixel);
      await breathe();
    }
  };
  // These pictures are not counted; they take the work that comes only at first.
  await draw(4);
  const before = await window.graphicsTime();
  await draw(PICTURES);
  // graphicsTime is a running total, so the difference counts: from 1,000 to 1,400 ms over 8
  // pictures is 50 ms each.
  const ms = ((await window.graphicsTime()) - before) / PICTURES;
  return [`picture at 1830 x 824, ${blocks} more blocks`, ms, calls, triangles];
}

/** What somebody does who plays for long, a second each. */
function* player({ Raids, BuildingSys }: SpaceAreaScene): Generator<string> {
  const buttons = Screens.Buttons;
  // Never ends by itself. Each next() plays the start of one second and stops at a yield, which
  // names what was done. The keyup below runs only at the following next(), so the key is held for
  // the whole second.
  for (let second = 0; ; second++) {
    PlayerAttribute.Hp = 100;
    const { width, height } = stage;
    const key = KEYS[second % KEYS.length];
    stage.events.event('keydown', key);
    // The places are worked out in stage units and multiplied by the scale for the touch input.
    touchInput.down(1, width * 0.6 * stage.scale, height * 0.4 * stage.scale);
    touchInput.move(1, width * (0.5 + 0.2 * Math.sin(second)) * stage.scale, height * 0.4 * stage.scale);
    touchInput.up(1, width * 0.6 * stage.scale, height * 0.4 * stage.scale);
    // Has to be tested before the buttons, since 60 is a multiple of 6 too. In ten minutes this
    // comes at seconds 60, 180, 300, 420 and 540.
    if (second % 120 === 60) {
      Raids?.HelpEnemy();
      yield 'a raid';
    } else if (second % 6 === 0) {
      const { button, open } = buttons[(second / 6) % buttons.length];
      if (button !== 'getgoldBtn') open();
      yield button;
    } else if (second % 6 === 3) {
      EventCenter.Ins.event(EventCenter.kCloseUI);
      yield 'closing';
    } else if (second % 6 === 4) {
      // The cell follows from the second, so no two in the ten minutes are alike: second 4 gives x
      // -6, z -15.
      const config = BuildingConfig.GetBuildingConfigWithID(BLOCKS[second % BLOCKS.length]);
      if (config)
        BuildingSys?.DoCreateBuiding({ x: (second % 20) - 10, y: 3, z: Math.floor(second / 20) - 15 }, config);
      yield 'building';
    } else yield 'walking';
    stage.events.event('keyup', key);
  }
}

/** Counts the ms spent in calls of the graphics library: here they wait for the processor, which draws. */
function countWaiting(): () => number {
  let waited = 0;
  const { prototype } = WebGL2RenderingContext;
  for (const [name, { value, ...rest }] of Object.entries(Object.getOwnPropertyDescriptors(prototype))) {
    // Constants are no functions, and getters have no value in their descriptor, so both stay as
    // they are.
    if (typeof value !== 'function') continue;
    // Not an arrow function, since the call has to be passed on with the context it was made on.
    const counted = function (this: unknown, ...args: unknown[]) {
      const start = performance.now();
      const answer: unknown = Reflect.apply(value, this, args);
      waited += performance.now() - start;
      return answer;
    };
    // Changed on the prototype, so a context that already exists is counted as well.
    Object.defineProperty(prototype, name, { ...rest, value: counted });
  }
  return () => waited;
}

async function longPlay(): Promise<Figure[]> {
  const waited = countWaiting();
  const level = await enterStation(50);
  spaceRenderer.resize(64, 36);
  // Behind the loading screen.
  for (let picture = 0; picture < 4; picture++) {
    engine.step();
    spaceRenderer.render();
    stageRenderer.render();
  }
  const acts = player(level);
  const longest = new Map<string, number>();
  const times: number[] = [];
  let act = '';
  for (let frame = 0; frame < MINUTES * 3600; frame++) {
    // Waiting is taken off at both ends, which leaves the page's own work. If the clock goes from
    // 1,000 to 1,030 and the waiting from 200 to 212, the frame took 818 - 800 = 18 ms.
    const start = performance.now() - waited();
    // Sixty frames make a second. The act begins after the clock was read, so opening a screen
    // counts towards its frame.
    if (frame % 60 === 0) act = acts.next().value;
    engine.step();
    if (frame % DRAWN === 0) {
      spaceRenderer.render();
      stageRenderer.render();
    }
    const took = performance.now() - waited() - start;
    times.push(took);
    longest.set(act, Math.max(took, longest.get(act) ?? 0));
    if (frame % DRAWN === 0) {
      // Comes after the time was taken, so that queued drawing does not run on into the next
      // frame.
      spaceRenderer.context.finish();
      await breathe();
    }
  }
  times.sort((a, b) => a - b);
  return [
    [`a frame in ${MINUTES} minutes of play`, times[times.length >> 1]],
    ...[...longest].map(([name, ms]): Figure => [`  the longest: ${name}`, ms]),
  ];
}

async function bench(): Promise<Figure[]> {
  // The two run one after the other, as the second await starts only when the first is done.
  const figures = [await pictureOf(50), await pictureOf(3000)];
  return [...figures, ...(await longPlay())];
}

const canvas = document.querySelector('canvas');
if (!canvas) throw new Error('No canvas');
// Stored before the engine and the game start, so that the save is there when they look for it.
localStorage.setItem('GameSave_vorlenia', JSON.stringify(settled));
await engine.start(canvas);
await physics.init();
startGame();
while (!stage.topmost('startBtn')) await breathe();
// The bench moves time on.
engine.pause(bench);
Object.assign(window, { bench });
