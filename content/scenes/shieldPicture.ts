/*
 * Draws a translucent white honeycomb and returns it as PNG bytes. Cells run one step past each
 * border, so cut-off hexagons fill the edges, and odd rows shift by half a cell to interlock.
 */
import { createCanvas } from '@napi-rs/canvas';

const COLUMNS = 64;
const ROWS = 36;

/** Six-sided cells for the bubble of air around the station; the left edge goes on at the right one. */
export function shieldPicture(): Buffer {
  const canvas = createCanvas(2048, 1024);
  const context = canvas.getContext('2d');
  context.fillStyle = 'rgba(255, 255, 255, 0.16)';
  context.fillRect(0, 0, canvas.width, canvas.height);
  const [width, height] = [canvas.width / COLUMNS, canvas.height / ROWS];
  context.lineWidth = 1.3;
  context.lineJoin = 'round';
  for (let row = -1; row <= ROWS; row++) {
    for (let column = -1; column <= COLUMNS; column++) {
      const x = (column + (row % 2 ? 0.5 : 0)) * width;
      const y = row * height;
      context.beginPath();
      for (const [dx, dy] of [
        [0, -0.66],
        [0.5, -0.33],
        [0.5, 0.33],
        [0, 0.66],
        [-0.5, 0.33],
        [-0.5, -0.33],
      ]) {
        context.lineTo(x + dx * width * 0.94, y + dy * height * 0.94);
      }
      context.closePath();
      // Wrapping the column gives -1 the tone of 63 and 64 that of 0, so cells cut by the side
      // edges match. Remainder 0 is brightest, 1 to 3 faint, higher ones clear.
      const shine = (((column + COLUMNS) % COLUMNS) * 7 + row * 13) % 11;
      context.fillStyle = `rgba(255, 255, 255, ${shine === 0 ? 0.34 : shine < 4 ? 0.1 : 0})`;
      context.fill();
      context.strokeStyle = 'rgba(255, 255, 255, 0.7)';
      context.stroke();
    }
  }
  return canvas.toBuffer('image/png');
}
