// Measures sounds, draws them and writes them as files to listen to, below build/listen:
// npx tsx content/sounds/listen.ts [--ogg] [names or families …]
import { mkdirSync, writeFileSync } from 'node:fs';
import { drawSounds } from '../pipeline/sound/drawSounds';
import { encodeMp3, encodeOgg } from '../pipeline/sound/encode';
import { brightness, loudness, peakOf } from '../pipeline/sound/measure';
import { RATE } from '../pipeline/sound/rate';
import { render } from '../pipeline/sound/render';
import { effectFamilies } from './effects';

const OUT = 'build/listen';
const wanted = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const ogg = process.argv.includes('--ogg');

mkdirSync(OUT, { recursive: true });
for (const [family, recipes] of Object.entries(effectFamilies)) {
  const chosen = Object.entries(recipes).filter(
    ([name]) => wanted.length === 0 || wanted.includes(name) || wanted.includes(family),
  );
  if (chosen.length === 0) continue;
  const drawn = [];
  for (const [name, recipe] of chosen) {
    const { samples, loops } = render(name, recipe);
    const measured = [
      `${(samples.length / RATE).toFixed(2)} s`,
      `peak ${(20 * Math.log10(peakOf(samples))).toFixed(1)}`,
      `loud ${loudness([samples]).toFixed(1)}`,
      `${Math.round(brightness(samples))} Hz`,
    ].join('  ');
    console.log(`${name.padEnd(28)} ${measured}`);
    drawn.push({ name, samples, note: measured });
    const file = ogg ? await encodeOgg([samples]) : await encodeMp3([samples], { loops });
    writeFileSync(`${OUT}/${name}.${ogg ? 'ogg' : 'mp3'}`, file);
  }
  writeFileSync(`${OUT}/${family}.png`, drawSounds(drawn));
}
