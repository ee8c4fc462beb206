import type { MVec3 } from '../../base/MVec3';
import { ToolType } from '../../base/ToolType';
import { LevelScene } from '../../core/LevelScene';
import { ItemId } from '../../core/tables/ItemId';
import { type StagePoint, Tween, Vector3 } from '../../engine';
import { CmpNpc } from '../../friends/CmpNpc';
import { GameLevelView } from '../../hud/GameLevelView';
import { BuildingConfig } from '../../station/BuildingConfig';
import { GuideConfig } from '../GuideConfig';
import { lookAt } from '../lookAt';

/** ms that the eyes take to step back, or to return. */
const STEP = 500;
/** How high the girl's mouth is above her cell. */
const MOUTH = 1.9;
/** A player who stands nearer to the girl, in units, sees nothing but her face. */
const TALK = 3;

export const at = ({ x, y, z }: MVec3, above = 0) => new Vector3(x, y + above, z);

export const hud = () => (LevelScene.Ins?.mLevelUI instanceof GameLevelView ? LevelScene.Ins.mLevelUI : undefined);

export const find = (id: number) => LevelScene.Ins?.BuildingSys?.getBuildigByConfigId(id);

/** The player may have taken the block away that the guide counts on. */
function keepFloor(cell: MVec3) {
  const { BuildingSys } = LevelScene.Ins ?? {};
  const block = BuildingConfig.GetBuildingConfigWithID(ItemId.Block);
  if (block && !BuildingSys?.FindBuildingByPos(cell)) BuildingSys?.DoCreateBuiding({ ...cell }, block);
}

export function standAt(cell: MVec3) {
  keepFloor(cell);
  const inTheWay = LevelScene.Ins?.BuildingSys?.FindBuildingByPos({ ...cell, y: cell.y + 1 });
  if (inTheWay) LevelScene.Ins?.BuildingSys?.PlayerRemoveBuiding(inTheWay, ToolType.None);
  if (LevelScene.Ins?.mPlayerEntity) LevelScene.Ins.mPlayerEntity.position = at(cell, 1);
}

/** Lets a raider come down on a cell. */
export function bring({ Id, Pos }: { Id: number; Pos: MVec3 }, isDelayed = true) {
  keepFloor(Pos);
  LevelScene.Ins?.Raids?.CreateEnemy_Guide(Id, Pos, isDelayed);
}

/** Lets something drift past where the guide wants it. */
export function float({ Id, Pos }: { Id: number; Pos: MVec3 }) {
  LevelScene.Ins?.FloatingMgr?.GuideCreateFloat(at(Pos), Id);
}

/** Turns to something without looking up or down. */
export function lookToward({ x, z }: MVec3, sign: number, ms?: number) {
  const { y = 0 } = LevelScene.Ins?.mPlayerEntity?.mPlayerCamera.worldPosition ?? {};
  lookAt(new Vector3(x, y, z), sign, ms);
}

/** The eyes go this far behind the head, or come back to it. */
export function stepBack(distance: number) {
  const camera = LevelScene.Ins?.mPlayerEntity?.mPlayerCamera;
  if (!camera) return;
  Tween.clear(camera.position);
  Tween.to(camera.position, { z: distance }, STEP, { ease: 'quadOut' });
}

export function cheer() {
  const npc = find(GuideConfig.Npc.Id)?.mComponent;
  if (npc instanceof CmpNpc) npc.Happy();
}

export function faceNpc(cheers = false) {
  const { x = 0, z = 0 } = LevelScene.Ins?.mPlayerEntity?.position ?? {};
  const { Pos } = GuideConfig.Npc;
  lookAt(at(Pos, 1), 1);
  stepBack(Math.max(0, TALK - Math.hypot(x - Pos.x, z - Pos.z)));
  const npc = find(GuideConfig.Npc.Id);
  if (LevelScene.Ins?.mPlayerEntity) npc?.TurnTarget(LevelScene.Ins.mPlayerEntity.position);
  if (cheers) cheer();
}

/** The place that the player sees farthest from the girl, who may stand in the way of the others. */
export const clearest = (places: readonly MVec3[]): MVec3 =>
  places.reduce((best, place) => (besideNpc(place) > besideNpc(best) ? place : best));

/** The angle between a place and the girl, as the player sees them. */
function besideNpc({ x, z }: MVec3): number {
  const eyes = LevelScene.Ins?.mPlayerEntity?.position;
  if (!eyes) return 0;
  const { Pos } = GuideConfig.Npc;
  const angle = Math.abs(Math.atan2(x - eyes.x, z - eyes.z) - Math.atan2(Pos.x - eyes.x, Pos.z - eyes.z));
  return Math.min(angle, 2 * Math.PI - angle);
}

/** Where the girl's mouth is on the stage, while she is in sight. */
export function npcMouth(): StagePoint | undefined {
  const point = find(GuideConfig.Npc.Id) && LevelScene.Ins?.mCamera?.worldToStage(at(GuideConfig.Npc.Pos, MOUTH));
  return point && point.w > 0 ? point : undefined;
}
