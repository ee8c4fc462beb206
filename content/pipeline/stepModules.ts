/*
 * Looks through the content folders for a steps.ts and gathers the build steps each one exports.
 * The module's path stays beside every step, because stepWorker needs both path and name to find
 * it again.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { BuildStep } from './BuildStep';

const FOLDERS = ['models', 'scenes', 'pictures', 'sounds'];

/** The steps that the source folders offer, in a fixed order. */
export async function findSteps(root: string): Promise<{ module: string; step: BuildStep }[]> {
  const found: { module: string; step: BuildStep }[] = [];
  for (const folder of FOLDERS) {
    const module = join(root, 'content', folder, 'steps.ts');
    if (!existsSync(module)) continue;
    for (const step of await loadSteps(module)) found.push({ module, step });
  }
  const names = found.map(({ step }) => step.name);
  // indexOf gives a name's first place, so in a, b, a the last is caught: index 2 against 0.
  const twice = names.find((name, index) => names.indexOf(name) !== index);
  if (twice) throw new Error(`Two build steps are called "${twice}"`);
  return found;
}

export async function loadSteps(module: string): Promise<BuildStep[]> {
  const { steps } = (await import(pathToFileURL(module).href)) as { steps: BuildStep[] };
  return steps;
}
