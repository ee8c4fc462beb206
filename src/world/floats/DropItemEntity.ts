import { CollisionGroup } from '../../base/CollisionGroup';
import { MathUtil } from '../../base/MathUtil';
import { GameRoot } from '../../core/GameRoot';
import { ItemConfig } from '../../core/ItemConfig';
import type { ItemData } from '../../core/ItemData';
import { ObjectPool } from '../../core/ObjectPool';
import { HitResult, Node3D, physics, picturePlane, Vector3 } from '../../engine';
import { BuildingConfig } from '../../station/BuildingConfig';
import { showLevelParts } from '../../station/showLevelParts';

/** Items below this id are buildings, and lie there as such. */
const FIRST_PICTURE = 2000;
const SIZE = 0.2;
const RAISED = 0.5;
const TURN = 0.8;
/** It shines around the thing, which is small on a large floor. */
const BUBBLE = { name: 'EPlayerArrestBubble', size: 1.6 };
const BOB = { reach: 0.1, step: 0.001 };
/** Grows by this much a frame. */
const FALL_SPEED = 0.004;
const DEEPEST = 100;
/** Frames between two looks at what lies below something that rests. */
const REST = 20;
const DOWN = new Vector3(0, -1, 0);
const floor = new HitResult();

const findFloor = (point: Vector3) => physics.rayCastDir(point, DOWN, DEEPEST, CollisionGroup.kSolidGroups, floor);

/** Something that lies in the scene until the player walks over it. */
export class DropItemEntity {
  private restingHeight: number;
  private fallSpeed = 0;
  private rest = 0;
  private floatDir = 1;
  private readonly bubble = ObjectPool.Ins.GetLoaderRes(BUBBLE.name);

  private constructor(
    private readonly Sprite: Node3D,
    readonly mConfigID: number,
    readonly mItemCount = 1,
    readonly mDurability: number | null = null,
    /** The player has it also without picking it up. */
    readonly owed?: ItemData,
  ) {
    this.restingHeight = Sprite.position.y;
    Sprite.scale.setScalar(SIZE);
    if (!this.bubble) return;
    this.bubble.scale.setScalar(BUBBLE.size);
    // Buildings stand on their origin, pictures have it in the middle.
    this.bubble.position.y = mConfigID < FIRST_PICTURE ? 0.5 : 0;
    Sprite.add(this.bubble);
  }

  /** Drops items near a place, or right there where beside it nothing would bear them. */
  static initItem(
    id: number,
    count: number,
    position: Vector3,
    durability?: number | null,
    owed?: ItemData,
  ): DropItemEntity | undefined {
    const sprite = id < FIRST_PICTURE ? DropItemEntity.buildingModel(id) : DropItemEntity.itemPicture(id);
    if (!sprite) return undefined;
    const { x, y, z } = position;
    sprite.position.set(x + MathUtil.RandomNum(-0.5, 0.5), y + RAISED, z + MathUtil.RandomNum(-0.5, 0.5));
    if (!findFloor(sprite.position)) sprite.position.set(x, y + RAISED, z);
    if (!GameRoot.Ins.mSceneadd(sprite)) return undefined;
    return new DropItemEntity(sprite, id, count, durability, owed);
  }

  /** A building that was taken down turns into an item where it stood. */
  static buildingToDrop(model: Node3D, item: ItemData): DropItemEntity {
    model.position.y += RAISED;
    return new DropItemEntity(model, item.Id, item.Num, null, item);
  }

  private static buildingModel(id: number): Node3D | undefined {
    const config = BuildingConfig.GetBuildingConfigWithID(id);
    if (!config) {
      console.error('获取建筑配置错误 ', id);
      return undefined;
    }
    const model = ObjectPool.Ins.GetLoaderRes(config.Mesh);
    if (!model) return undefined;
    if (model.collider) model.collider.enabled = false;
    showLevelParts(model, config.Mesh, 1);
    model.active = true;
    return model;
  }

  private static itemPicture(id: number): Node3D {
    const node = new Node3D('Drop');
    const picture = picturePlane(ItemConfig.iconOf(id), 1);
    picture.eulerY = 180;
    node.add(picture);
    return node;
  }

  get position(): Vector3 {
    return this.Sprite.position;
  }

  /** The glow around its bubble. */
  set shines(value: boolean) {
    const light = this.bubble?.child('Light');
    if (light) light.active = value;
  }

  onUpdate(cameraPosition: Vector3) {
    if (this.mConfigID < FIRST_PICTURE) this.Sprite.eulerY += TURN;
    else this.Sprite.lookAt(cameraPosition);
    if (!this.sink()) this.bob();
  }

  /** What hung in the air could not be reached; what lies on a building sinks further when that is taken down. */
  private sink(): boolean {
    if (this.rest-- > 0) return false;
    const { position } = this;
    const isAbove = findFloor(position);
    const height = position.y - floor.distance + RAISED;
    if (!isAbove || height >= this.restingHeight) {
      this.rest = REST;
      return false;
    }
    this.fallSpeed += FALL_SPEED;
    position.y = Math.max(position.y - this.fallSpeed, height);
    if (position.y > height) return true;
    this.restingHeight = height;
    this.fallSpeed = 0;
    return true;
  }

  private bob() {
    const { Sprite, restingHeight } = this;
    Sprite.position.y += BOB.step * this.floatDir;
    if (Math.abs(Sprite.position.y - restingHeight) > BOB.reach) {
      this.floatDir = Sprite.position.y > restingHeight ? -1 : 1;
    }
  }

  /** A building's model goes back to its pool, unless the scene ends with it. */
  Uninit(destroyAll = false) {
    const config = this.mConfigID < FIRST_PICTURE && BuildingConfig.GetBuildingConfigWithID(this.mConfigID);
    if (!config || destroyAll) {
      this.Sprite.destroy();
      return;
    }
    if (this.bubble) ObjectPool.Ins.recover(BUBBLE.name, this.bubble);
    this.Sprite.scale.setScalar(1);
    ObjectPool.Ins.recover(config.Mesh, this.Sprite);
  }
}
