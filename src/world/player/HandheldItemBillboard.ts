import { ItemConfig } from '../../core/ItemConfig';
import { LevelScene } from '../../core/LevelScene';
import { Node3D, picturePlane, timer, Vector3 } from '../../engine';

const SIZE = 0.4;
const eye = new Vector3();

/** The picture of an item in the hand, always turned to the player. */
export class HandheldItemBillboard {
  private readonly mSprite = new Node3D('HandheldItem');

  constructor(itemId: number, parent: Node3D) {
    const picture = picturePlane(ItemConfig.iconOf(itemId), SIZE);
    // Nodes look at things with their back, pictures show their front.
    picture.eulerY = 180;
    this.mSprite.add(picture);
    parent.add(this.mSprite);
    timer.everyFrame(this.mSprite, () => this.faceCamera());
  }

  private faceCamera() {
    const camera = LevelScene.Ins?.mCamera;
    if (camera) this.mSprite.lookAt(camera.getWorldPosition(eye));
  }

  DestroySelf() {
    this.mSprite.destroy();
  }
}
