import { EventCenter } from '../base/EventCenter';
import { GuideStep } from '../base/GuideStep';
import { GameData } from '../core/GameData';
import { GameRoot } from '../core/GameRoot';
import { ItemData } from '../core/ItemData';
import type { LevelScene } from '../core/LevelScene';
import { PackageManager } from '../core/PackageManager';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { Screens } from '../core/Screens';
import { stage, type Vector3 } from '../engine';
import { GuideConfig } from './GuideConfig';

/** Where a restart takes up the thread: the last of these that was reached. */
const CHECKPOINTS = [
  GuideStep.Begin,
  GuideStep.SecondFight,
  GuideStep.SeeSwordOffer,
  GuideStep.BuildPattern,
  GuideStep.CatchMore,
  GuideStep.PlanTurret,
];
/** This near to the raider the guide goes on, in units. */
const NEAR = 1.9;

const isPaid = (task: number) => () => GameData.checkTaskFinsh(task);
const isQuiet = ({ EnemyManager }: LevelScene) => EnemyManager?.isEmpty !== false;

/** What the guide waits for while it is closed; it waits for nothing at any other step. */
const WAITS: Readonly<Record<number, (scene: LevelScene, feet: Vector3) => boolean>> = {
  [GuideStep.Walk]: (_scene, { x, z }) => {
    const { Pos } = GuideConfig.Enemy1Pos;
    return Math.hypot(x - Pos.x, z - Pos.z) < NEAR;
  },
  [GuideStep.BeatRaider]: isQuiet,
  [GuideStep.BeatTwo]: isQuiet,
  [GuideStep.BeatBoss]: isQuiet,
  [GuideStep.BuildPattern]: isPaid(GuideConfig.TaskId1),
  [GuideStep.CatchMore]: isPaid(GuideConfig.TaskId2),
  [GuideStep.BuildTurret]: isPaid(GuideConfig.TaskId4),
  [GuideStep.SecondRaid]: isPaid(GuideConfig.TaskId4),
  [GuideStep.BeatSecondRaid]: isPaid(GuideConfig.DefenceTask),
};

/** Opens the guide whenever what it waited for has come, so that no save is ever stuck. */
export class GuideWatch {
  constructor(private readonly scene: LevelScene) {
    if (!GameData.isOne && GameData.GuideVersion !== GameData.NowGuideVersion) {
      // The save comes from a build with another opening.
      GameData.GuideVersion = GameData.NowGuideVersion;
      GameData.guideStep = GuideStep.End;
      GameData.SetGuideFirst(2, 2);
    }
    GuideWatch.rewind();
  }

  /** A stage of the opening that was left in the middle begins anew. */
  private static rewind() {
    const { guideStep } = GameData;
    // Whatever follows the second raid is yet to come, and must not keep anybody from playing.
    if (guideStep > GuideStep.BeatSecondRaid) GameData.guideStep = GuideStep.End;
    else if (guideStep >= GuideStep.BuildTurret) GameData.guideStep = GuideStep.SecondRaid;
    else GameData.guideStep = CHECKPOINTS.findLast((step) => step <= guideStep) ?? GuideStep.Begin;
    if (GameData.guideStep === GuideStep.Begin) PackageManager.ResetAllSelf();
    if (GameData.guideStep === GuideStep.SecondFight) GuideWatch.equip(GuideConfig.Sword, 1);
  }

  /** What the stage can't do without, into the first cell of the hot bar. */
  private static equip(id: number, num: number) {
    if (PackageManager.SetItemToItemArrayFirst(id)) return;
    PackageManager.AddItemOrMail('礼包奖励', [new ItemData(id, num)]);
    PackageManager.SetItemToItemArrayFirst(id);
  }

  /** Once there are buildings. */
  begin() {
    if (GameData.guideStep === GuideStep.BuildPattern && !GameData.checkTaskFinsh(GuideConfig.TaskId1)) {
      this.scene.BuildingSys?.CreateEmpty(GuideConfig.BuildPos2);
      GuideWatch.equip(GuideConfig.Block, GuideConfig.Blocks);
    }
  }

  onUpdate(feet: Vector3) {
    const { guideStep } = GameData;
    const { scene } = this;
    if (guideStep > GuideStep.BeatSecondRaid || !scene.mLevelUI) return;
    if (GameRoot.Ins.isGuide) {
      // The raider left before it was hit.
      if (guideStep === GuideStep.BeatRaider && isQuiet(scene)) EventCenter.Ins.event(EventCenter.kNextStep);
      return;
    }
    const isFree = PlayerAttribute.Hp > 0 && !scene.isPlayerDie && !stage.hasWindow;
    if (isFree && (WAITS[guideStep]?.(scene, feet) ?? true)) Screens.Open('GameGuideNewView');
  }

  onUninit() {
    EventCenter.Ins.event(EventCenter.kCloseGuide);
  }
}
