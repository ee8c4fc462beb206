/*
 * Paints small pictures on canvases and registers them under paths such as sample/button.png, so
 * that a layout can use them as skins without image files. Nothing is registered until
 * addSamplePictures is called.
 */
import { pictures } from '../../src/engine/stage';

function draw(path: string, width: number, height: number, paint: (context: CanvasRenderingContext2D) => void) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas');
  paint(context);
  pictures.addDrawn(path, canvas);
}

function plate(
  context: CanvasRenderingContext2D,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
) {
  context.beginPath();
  // The 2 pixels of margin leave room for the outline, which is 3 wide and reaches 1.5 beyond the
  // edge.
  context.roundRect(2, y + 2, width - 4, height - 4, radius);
  context.fillStyle = fill;
  context.fill();
  context.lineWidth = 3;
  context.strokeStyle = '#ffffff';
  context.stroke();
}

/** Stands in for the game's pictures. */
export function addSamplePictures() {
  draw('sample/window.png', 128, 128, (c) => plate(c, 0, 128, 128, 36, '#1b2f66'));
  draw('sample/button.png', 64, 64, (c) => plate(c, 0, 64, 64, 14, '#ff9d3c'));
  // Two plates of 56, one above the other, fill the height of 112: one for each state of a control
  // with stateNum 2.
  draw('sample/states.png', 130, 112, (c) => {
    plate(c, 0, 130, 56, 14, '#3c7bff');
    plate(c, 56, 130, 56, 14, '#ff7a3c');
  });
  draw('sample/cell.png', 84, 84, (c) => plate(c, 0, 84, 84, 12, '#2a4484'));
  draw('sample/select.png', 84, 84, (c) => plate(c, 0, 84, 84, 12, 'rgba(255, 230, 80, 0.35)'));
  draw('sample/bar.png', 60, 26, (c) => plate(c, 0, 60, 26, 11, '#10204a'));
  draw('sample/bar$bar.png', 60, 26, (c) => plate(c, 0, 60, 26, 11, '#59d36b'));
  draw('sample/gem.png', 96, 96, (c) => {
    const shine = c.createLinearGradient(0, 0, 96, 96);
    shine.addColorStop(0, '#ffd0f0');
    shine.addColorStop(1, '#d0207f');
    c.fillStyle = shine;
    c.beginPath();
    c.moveTo(48, 4);
    c.lineTo(92, 40);
    c.lineTo(48, 92);
    c.lineTo(4, 40);
    // Filling closes the path by itself, so three lines are enough for four corners.
    c.fill();
  });
}
