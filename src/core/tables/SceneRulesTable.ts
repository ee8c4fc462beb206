import { SceneType } from '../../base/SceneType';

/** What a scene allows. */
export interface SceneRules {
  /** Buildings do what they are for, only defend themselves, or merely stand there. */
  buildings: 'act' | 'defend' | 'stand';
  /** The station's shield gives air. */
  hasAir: boolean;
  /** One builds only within the shield, not on some reserved places, and only so many buildings of a kind. */
  hasLimits: boolean;
  /** Building costs nothing, and all of it can be taken away again. */
  isFree: boolean;
  /** Why nothing can be built. */
  cantBuild?: string;
  /** Why the grab tool stays away; empty when nobody says so. */
  cantGrab?: string;
  /** Blocks yield something only to the right tool. */
  needsTools: boolean;
  canFly: boolean;
  /** A player who falls is put back on the last floor. */
  catchesFalls: boolean;
  /** News comes by itself, and so do warnings of hunger and thin air. */
  hasNews: boolean;
  /** The game may pause by itself. */
  canPause: boolean;
}

const usual: SceneRules = {
  buildings: 'stand',
  hasAir: false,
  hasLimits: false,
  isFree: false,
  needsTools: false,
  canFly: false,
  catchesFalls: false,
  hasNews: true,
  canPause: true,
};

export const SceneRulesTable: Record<SceneType, SceneRules> = {
  [SceneType.Null]: usual,
  [SceneType.SpaceArea]: { ...usual, buildings: 'act', hasAir: true, hasLimits: true, catchesFalls: true },
  [SceneType.Create]: { ...usual, isFree: true, canFly: true, catchesFalls: true, hasNews: false },
  [SceneType.Transcript]: {
    ...usual,
    cantBuild: '遗迹中不能建造建筑',
    cantGrab: '现在还用不到这个',
    needsTools: true,
    canPause: false,
  },
  // No pauses here, since the clock of a raid runs on.
  [SceneType.Challenge]: { ...usual, buildings: 'defend', cantGrab: '', hasNews: false, canPause: false },
};
