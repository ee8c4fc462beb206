/*
 * Writes a PNG under its name into the folder for renders.
 */
import { join } from 'node:path';
import { RENDERS } from '../pipeline/pictures/fillImages';
import { save } from '../pipeline/save';

export function saveRender(outDir: string, name: string, png: Buffer) {
  save(join(outDir, RENDERS, `${name}.png`), png);
}
