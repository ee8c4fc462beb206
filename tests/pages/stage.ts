import { spaceRenderer } from '../../src/engine/space';
import { stage, stageRenderer } from '../../src/engine/stage';
import { timer } from '../../src/engine/time';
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

const canvas = document.querySelector('canvas');
if (!canvas) throw new Error('No canvas');
spaceRenderer.init(canvas);
const { context } = spaceRenderer;
if (!(context instanceof WebGL2RenderingContext)) throw new Error('No WebGL 2');
await stageRenderer.init(canvas, context);
const fitWindow = () => {
  spaceRenderer.resize(innerWidth, innerHeight);
  stage.resize(innerWidth, innerHeight, canvas.width / innerWidth);
};
addEventListener('resize', fitWindow);
fitWindow();
addSamplePictures();
stage.addChild(new SampleView());
const frame = () => {
  timer.advance(1000 / 60);
  spaceRenderer.webgl.resetState();
  spaceRenderer.render();
  stageRenderer.render();
  requestAnimationFrame(frame);
};
frame();
document.title = 'ready';
