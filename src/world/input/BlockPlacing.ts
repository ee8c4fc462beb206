import { ItemType } from '../../base/ItemType';
import { ObjectPool } from '../../core/ObjectPool';
import { SoundManager } from '../../core/SoundManager';
import { HitResult, type Node3D, stage, Tween } from '../../engine';
import { keepBlocksAtHand } from '../../guide/keepBlocksAtHand';
import { FunnelPoint } from '../../platform/FunnelPoint';
import { GetSDK } from '../../platform/GetSDK';
import { BuildingConfig } from '../../station/BuildingConfig';
import type { BuildingEntity } from '../../station/BuildingEntity';
import type { BuildTarget } from '../../station/SceneBuildings';
import type { BuildingConfigInfo } from '../../station/tables/BuildingsCfgList';
import { HandContent } from '../HandContent';
import type { PlayScene } from '../PlayScene';

/** A block comes down from here, in this time. */
const FALL = { height: 0.22, ms: 90 };
/** As it lands, a block gives a little and blows the dust aside. */
const LANDING = { low: 0.88, wide: 1.06, ms: 130, dust: 'EPutDown', dustLife: 600 };

/** Puts the building in hand where the player points. */
export class BlockPlacing {
  private readonly ahead = new HitResult();

  constructor(private readonly scene: PlayScene) {}

  /** The building in hand. */
  get config(): BuildingConfigInfo | undefined {
    const held = this.scene.getHeldItem();
    if (held?.Type !== ItemType.Buiding || held.Itemid === null) return undefined;
    return BuildingConfig.GetBuildingConfigWithID(held.Itemid);
  }

  /** Shows what lies under the crosshair, and where the building in hand would go. */
  refreshPreCreateBuilding() {
    if (this.scene.mCamera) this.scene.BuildingSys?.RefreshPreCreateBuilding(this.lookAhead(), this.config);
  }

  /** Places it under the crosshair. */
  createBuildUse() {
    const hit = this.lookAhead();
    if (this.place(hit) === undefined) this.explain(hit);
  }

  /** Says why nothing was built where the ray has gone. */
  explain(hit: HitResult) {
    const { rules, BuildingSys } = this.scene;
    const reason = rules.cantBuild ?? (this.config && BuildingSys?.explainRefusal(hit, this.config));
    if (reason) GetSDK().ShowTips(reason);
  }

  private lookAhead(): HitResult {
    return this.scene.castAt(stage.width / 2, stage.height / 2, this.ahead);
  }

  /** Places it where the ray has met something; answers the cell, or why there is none. */
  place(hit: HitResult): BuildTarget {
    const { scene, config } = this;
    if (!config || scene.rules.cantBuild) return undefined;
    const cell = scene.BuildingSys?.CheckCanCreateBuiding(hit, config);
    if (!cell || cell === 'refused') return cell;
    scene.mPlayerEntity?.stroke();
    const building = scene.BuildingSys?.DoCreateBuiding(cell, config);
    if (building) BlockPlacing.drop(building);
    SoundManager.PlaySound('putdown');
    SoundManager.VibrateShort();
    scene.payForBuilding(config);
    GetSDK().reportFunnel(FunnelPoint.BuildingPlaced);
    scene.mLevelUI?.hotBar.RefreshItem();
    if (!scene.getHeldItem()?.Itemid) {
      scene.mPlayerEntity?.ToIdle();
      scene.ChangeThings(HandContent.Nothing);
    }
    if (!scene.rules.isFree) keepBlocksAtHand();
    // The frame moves on at once, not with the next look ahead.
    this.refreshPreCreateBuilding();
    return cell;
  }

  /** It lands with the thud that is heard. */
  private static drop({ Sprite }: BuildingEntity) {
    if (!Sprite) return;
    const { y } = Sprite.position;
    Sprite.position.y = y + FALL.height;
    Tween.to(Sprite.position, { y }, FALL.ms, { ease: 'quadIn', onDone: () => BlockPlacing.land(Sprite) });
  }

  private static land({ position, quaternion, scale, parent }: Node3D) {
    // It may have been taken away meanwhile.
    if (!parent) return;
    scale.set(LANDING.wide, LANDING.low, LANDING.wide);
    Tween.to(scale, { x: 1, y: 1, z: 1 }, LANDING.ms, { ease: 'backOut' });
    ObjectPool.Ins.createEffect(LANDING.dust, parent, position, quaternion, LANDING.dustLife);
  }
}
