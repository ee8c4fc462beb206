import { beforeAll, expect, test, vi } from 'vitest';
import { stage } from '../../src/engine';
import { buttonsOf } from '../../tests/buttons';
import { playUntil, startWith } from '../../tests/game';
import { startServer } from '../../tests/server';
import { settled } from '../../tests/settled';
import { fillWorld } from '../../tools/look/fillWorld';
import { enterStation, openSample, screenNames } from '../../tools/look/sampleScreens';
import { adapterOn, standAmongAds } from './adapterOn';
import { HostStandin } from './HostStandin';
import { giveIds } from './hosts';

beforeAll(async () => {
  const server = await startServer();
  await startWith({ ...settled, FarId: 9004 });
  await playUntil(() => server.world.lastLogin !== '');
  fillWorld(server);
  await enterStation();
});

test('on the smallest phone WeChat has its ads around windows, and none over a button', async () => {
  const [width, height] = [667, 375];
  vi.stubGlobal('innerWidth', width);
  vi.stubGlobal('innerHeight', height);
  stage.resize(width, height, 1);
  giveIds();
  const host = new HostStandin();
  const sdk = adapterOn('wx', host);
  sdk.InitializeAdapter();
  standAmongAds(sdk);

  const covered: string[] = [];
  const kinds = new Set<string>();
  for (const name of screenNames.filter((one) => one !== 'GameLevelView')) {
    // The HUD's button has opened more games.
    sdk.OpenMore();
    const { view, close } = await openSample(name);
    const ads = host.ads.filter(({ isShown }) => isShown);
    // Some windows take touches everywhere, and their buttons lie on that.
    const buttons = Array.from({ length: view.numChildren }, (_, i) => buttonsOf(view.getChildAt(i))).flat();
    for (const { unit, style } of ads) {
      const { left = 0, top = 0, width = 0, height = 0 } = style;
      const from = stage.toStage({ x: left, y: top });
      const to = stage.toStage({ x: left + width, y: top + height });
      kinds.add(unit.adUnitId);
      for (const button of buttons) {
        const isBeside = button.right <= from.x || button.left >= to.x || button.bottom <= from.y || button.top >= to.y;
        if (!isBeside) covered.push(`${name}.${button.name} by ${unit.adUnitId}`);
      }
    }
    close();
    sdk.HideBannerAd();
    sdk.HideCustom_TrgAd();
  }
  expect(covered).toEqual([]);
  expect([...kinds]).toEqual(
    expect.arrayContaining(['NGridid_Trg', 'Bannerid', 'NGridsWid', 'NGridsLid', 'NGridsRid']),
  );
});
