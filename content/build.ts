// Builds the resource packs: npm run content [-- --zips] [-- names of steps]
import { fileURLToPath } from 'node:url';
import { ContentBuild } from './pipeline/ContentBuild';
import { packZips } from './pipeline/packZips';

const options = process.argv.slice(2);
const build = new ContentBuild(fileURLToPath(new URL('..', import.meta.url)));
const began = performance.now();
try {
  const { steps, built } = await build.run(options.filter((option) => !option.startsWith('--')));
  if (options.includes('--zips')) packZips(build.outDir);
  console.log(`${built} of ${steps} steps built in ${((performance.now() - began) / 1000).toFixed(1)} s`);
} catch (fault) {
  console.error(fault instanceof Error ? fault.message : fault);
  process.exitCode = 1;
}
