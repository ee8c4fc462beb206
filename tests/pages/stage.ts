import { BoxGeometry, MeshNormalMaterial } from 'three';
import { Camera3D, engine, MeshRenderer, Node3D, Scene3D, Script, stage, Vector3 } from '../../src/engine';
import { SampleUI } from './sampleLayout';
import { addSamplePictures } from './samplePictures';

/** Every kind of control, on the real canvas. */
class SampleView extends SampleUI {
  constructor() {
    super();
    this.itemList.renderHandler = (cell, index) => {
      cell.parts.numLabel.text = String(index + 1);
      cell.parts.selectImg.visible = index === this.itemList.selectedIndex;
    };
    this.itemList.selectHandler = (index) => {
      this.titleLabel.text = `第 ${index + 1} 格`;
    };
    this.itemList.array = Array.from({ length: 30 }, (_, index) => index);
    this.pieMask.graphics.pie(50, 50, 60, -90, 150, '#ffffff');
    this.tinted.colorMatrix = [0, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];
    this.richText.runs = [
      { text: '系统: ', color: '#ff871b' },
      { text: '玩家 ', color: '#ffffff' },
      { text: 'Nova', color: '#7aff00' },
      { text: ' 抓到了一个非常稀有的黄金宝箱！', color: '#ffffff' },
    ];
    this.closeBtn.events.on('click', this, this.destroy);
    this.twoStateBtn.events.on('click', this, () => {
      this.lifePro.value += 0.1;
    });
  }
}

/** Turns in the middle of the flat picture. */
class Turning extends Script {
  override onUpdate() {
    this.node.eulerY += 2;
  }
}

function cubeScene(): Scene3D {
  const scene = new Scene3D('cube');
  const cube = new Node3D('cube');
  cube.addScript(Turning);
  cube.addPart(new MeshRenderer(cube, new BoxGeometry(1, 1, 1), new MeshNormalMaterial()));
  const camera = new Camera3D('camera');
  camera.clearWith = 'depth';
  camera.position.set(0, 1.2, 2.2);
  scene.add(cube, camera);
  camera.lookAt(new Vector3());
  return scene;
}

const canvas = document.querySelector('canvas');
if (!canvas) throw new Error('No canvas');
await engine.start(canvas);
addSamplePictures();
const view = stage.addChild(new SampleView());
view.preview.scene = cubeScene();
document.title = 'ready';
