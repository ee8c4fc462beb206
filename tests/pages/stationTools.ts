import { EventCenter } from '../../src/base/EventCenter';
import { LevelScene } from '../../src/core/LevelScene';
import { engine, timer } from '../../src/engine';

declare global {
  interface Window {
    /** Waits until so many frames of the game have passed. */
    play(frames: number): Promise<void>;
    /** Nothing is left of what a test has done to the player: no window, no raider, no pause, no wound. */
    calm(): void;
  }
}

window.play = async (frames) => {
  for (const end = timer.frame + frames; timer.frame < end; ) await new Promise(requestAnimationFrame);
};

window.calm = () => {
  const { Ins: level } = LevelScene;
  engine.resume(window);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  EventCenter.Ins.event(EventCenter.kCloseGuide);
  for (const raider of level?.EnemyManager?.Enemys.slice() ?? []) raider.GuiOut();
  level?.Reborn(false);
  // On a busy machine minutes pass, after which raids would come that no test has called for.
  level?.Raids?.ResetCreateTime();
};
