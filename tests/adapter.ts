import { BuildConfig } from '../src/base/BuildConfig';
import { SdkChannel } from '../src/base/SdkChannel';
import { type Control, engine, stage, strayTaps, touchInput } from '../src/engine';
import { AdapterTable } from '../src/game/tables/AdapterTable';
import type { BaseSDK } from '../src/platform/BaseSDK';
import type { HostPlatform } from '../src/platform/base/HostPlatform';
import type { HostedGame } from '../src/platform/base/HostServices';
import { TipsUI } from '../src/platform/ui/TipsUI';

/** The adapter of a channel, on a host that can do what the test says; without one, in a browser. */
export function startAdapter(channel = SdkChannel.DummySDK, platform?: HostPlatform): BaseSDK {
  BuildConfig.kPlatformSDK = channel;
  const Adapter = AdapterTable[channel];
  if (!Adapter) throw new Error('The game is not made for it');
  const adapter = new (class extends Adapter {
    override Getenv() {
      return platform;
    }
  })();
  adapter.InitializeAdapter();
  return adapter;
}

/** What an adapter may ask of the game; nothing comes of it. */
export const idleGame: HostedGame = {
  save() {},
  stopLoading() {},
  login() {},
  loginWithCode() {},
  findAccount() {},
  showPlayer() {},
};

export function clearStage() {
  stage.events.offAll('down');
  while (stage.root.numChildren > 0) stage.root.getChildAt(0)?.destroy();
  engine.resume();
}

/** Lets a screen that came by itself be seen for so long that it takes taps. */
export const admire = () => engine.step(95);

export function tap(control: Control) {
  const { x, y } = stage.toScreen(control.toStagePoint({ x: control.width / 2, y: control.height / 2 }));
  touchInput.down(1, x, y);
  touchInput.up(1, x, y, false);
}

/** Two taps of one finger at one place, a tenth of a second apart, with a picture in between. */
export function tapTwice(control: Control) {
  const { x, y } = stage.toScreen(control.toStagePoint({ x: control.width / 2, y: control.height / 2 }));
  const start = performance.now();
  for (const time of [start, start + 100]) {
    if (strayTaps.begin(1, { x, y }, time)) touchInput.down(1, x, y);
    touchInput.up(1, x, y);
    strayTaps.end(1, { x, y });
    strayTaps.look(time + 30);
  }
  engine.step(6);
}

/** The tips on the stage, the oldest first. */
export function tips(): InstanceType<typeof TipsUI>[] {
  return stage.views.filter((view): view is InstanceType<typeof TipsUI> => view instanceof TipsUI);
}

export const tipTexts = () => tips().map((tip) => tip.TXT.text);
