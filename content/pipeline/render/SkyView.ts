import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { decode, type Pixels } from './ModelView';

/** The six pictures of a '.cube' file, looked at from within as the game does. */
export class SkyView {
  private constructor(private readonly faces: readonly Pixels[]) {}

  static async read(cubeFile: string): Promise<SkyView> {
    const { faces }: { faces: string[] } = JSON.parse(await readFile(cubeFile, 'utf8'));
    const read = async (face: string) => decode(await readFile(join(dirname(cubeFile), face)));
    return new SkyView(await Promise.all(faces.map(read)));
  }

  /** Screen colour, 0 to 1, in a direction of the world. */
  color(worldX: number, y: number, z: number): [number, number, number] {
    // Cube pictures are made for looking at from outside; the game mirrors them.
    const x = -worldX;
    const [ax, ay, az] = [Math.abs(x), Math.abs(y), Math.abs(z)];
    let side: [number, number, number, number];
    if (ax >= ay && ax >= az) side = x > 0 ? [0, -z, -y, ax] : [1, z, -y, ax];
    else if (ay >= az) side = y > 0 ? [2, x, z, ay] : [3, x, -z, ay];
    else side = z > 0 ? [4, x, -y, az] : [5, -x, -y, az];
    const { width, height, data } = this.faces[side[0]];
    const column = Math.min(width - 1, Math.floor(((side[1] / side[3] + 1) / 2) * width));
    const row = Math.min(height - 1, Math.floor(((side[2] / side[3] + 1) / 2) * height));
    const at = (row * width + column) * 4;
    return [data[at] / 255, data[at + 1] / 255, data[at + 2] / 255];
  }
}
