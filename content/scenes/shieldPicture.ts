import { createCanvas } from '@napi-rs/canvas';

const COLUMNS = 32;
const ROWS = 18;

/** Six-sided cells for the bubble of air around the station; the left edge goes on at the right one. */
export function shieldPicture(): Buffer {
  const canvas = createCanvas(1024, 512);
  const context = canvas.getContext('2d');
  context.fillStyle = 'rgba(255, 255, 255, 0.42)';
  context.fillRect(0, 0, canvas.width, canvas.height);
  const [width, height] = [canvas.width / COLUMNS, canvas.height / ROWS];
  context.lineWidth = 2.4;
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
      const shine = (((column + COLUMNS) % COLUMNS) * 7 + row * 13) % 11;
      context.fillStyle = `rgba(255, 255, 255, ${shine === 0 ? 0.5 : shine < 4 ? 0.14 : 0})`;
      context.fill();
      context.strokeStyle = 'rgba(255, 255, 255, 0.9)';
      context.stroke();
    }
  }
  return canvas.toBuffer('image/png');
}
