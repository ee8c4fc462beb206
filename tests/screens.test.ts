import { beforeAll, expect, test, vi } from 'vitest';
import { Button, type Control, List, stage } from '../src/engine';
import { ProduceItemPopView } from '../src/hud/ProduceItemPopView';
import { GetSDK } from '../src/platform/GetSDK';
import { closeButton } from '../src/windows/ui/closeButton';
import { fillWorld } from '../tools/look/fillWorld';
import { enterStation, openSample, screenNames } from '../tools/look/sampleScreens';
import { tap } from './adapter';
import { buttonsOf, covered, deafButtons } from './buttons';
import { playUntil, startWith } from './game';
import { startServer } from './server';
import { settled } from './settled';
import { overlap, textsOf } from './texts';

/** Half as many pixels on a phone. */
const SMALLEST = 20;
/** Letters have some air around them, and round buttons have corners. */
const [AIR, CORNER] = [3, 8];
/** They lie behind buttons, and take the touches around them. */
const AREAS = ['turnArea', 'joyArea', 'rotateBox', 'closeBox', 'bg', 'nameInput'];

beforeAll(async () => {
  const server = await startServer();
  await startWith({ ...settled, FarId: 9004 });
  await playUntil(() => server.world.lastLogin !== '');
  fillWorld(server);
  await enterStation();
});

function crossesOf(control: Control): Control[] {
  if (control instanceof Button && control.skin === closeButton('').props.skin) return control.isShown ? [control] : [];
  return Array.from({ length: control.numChildren }, (_, i) => control.getChildAt(i)).flatMap(crossesOf);
}

function faultsOf(view: Control): string[] {
  const texts = textsOf(view);
  const buttons = buttonsOf(view).filter(({ name }) => !AREAS.includes(name));
  return [
    ...texts.filter(({ size }) => size < SMALLEST - 0.01).map(({ text, size }) => `${text} is only ${size} large`),
    ...texts.filter(({ isCut }) => isCut).map(({ text }) => `${text} is cut off`),
    ...texts.filter(({ over }) => over > AIR).map(({ text, over }) => `${text} runs over by ${over}`),
    ...texts.flatMap((one, i) =>
      texts.slice(i + 1).flatMap((other) => (overlap(one, other) > AIR ? `${one.text} lies on ${other.text}` : [])),
    ),
    ...covered(buttons, CORNER).map(([one, other]) => `${one} and ${other} cover each other`),
    ...deafButtons(view, buttons).map((name) => `${name} is deaf`),
  ];
}

test.each(screenNames)('with the longest names and numbers %s can be read, touched and closed', async (name) => {
  const arrangement = vi.spyOn(GetSDK(), 'CheckVideoBtn', 'get').mockClear();
  // On some hosts the button to decline is as large as the one beside it; most screens have none.
  for (const isLarge of [false, true]) {
    arrangement.mockReturnValue(isLarge);
    const { view, close } = await openSample(name);
    expect(faultsOf(view)).toEqual([]);
    for (const cross of crossesOf(view)) {
      tap(cross);
      // Some windows fly to the button that opens them.
      await playUntil(() => !cross.isShown);
    }
    close();
    if (arrangement.mock.calls.length === 0) return;
  }
});

test.each([
  ['GameOxygenView', 'itemImg'],
  ['GameElectricityView', 'fuelIcon'],
  ['InteractBuildView', 'itemList'],
])('%s tells of the things that it shows', async (name, things) => {
  const { close } = await openSample(name);
  const shown = stage.topmost(things);
  tap((shown instanceof List ? shown.cells[0] : shown) ?? expect.fail());
  expect(stage.views.at(-1)).toBeInstanceOf(ProduceItemPopView);
  stage.views.at(-1)?.destroy();
  close();
});
