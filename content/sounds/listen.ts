// Measures sounds, draws them and writes them as files to listen to, below build/listen:
// npx tsx content/sounds/listen.ts [--ogg] [names or families …]      ('music' is a family too)
import { mkdirSync, writeFileSync } from 'node:fs';
import { drawSounds } from '../pipeline/sound/drawSounds';
import { encodeOgg } from '../pipeline/sound/encode';
import { brightness, loudness, peakOf } from '../pipeline/sound/measure';
import { RATE } from '../pipeline/sound/rate';
import { type Rendered, renderEffect, renderMusic, toMp3 } from '../pipeline/sound/render';
import { effectFamilies } from './effects';
import { music } from './music';

const OUT = 'build/listen';
const wanted = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const ogg = process.argv.includes('--ogg');

const families: Record<string, Record<string, () => Rendered>> = {};
for (const [family, recipes] of Object.entries(effectFamilies)) {
  families[family] = Object.fromEntries(
    Object.entries(recipes).map(([name, recipe]) => [name, () => renderEffect(name, recipe)]),
  );
}
families.music = Object.fromEntries(
  Object.entries(music).map(([name, { compose }]) => [name, () => renderMusic(name, compose)]),
);

mkdirSync(OUT, { recursive: true });
for (const [family, sounds] of Object.entries(families)) {
  const chosen = Object.entries(sounds).filter(([name]) => [family, name].some((word) => wanted.includes(word)));
  const drawn = [];
  for (const [name, make] of wanted.length === 0 ? Object.entries(sounds) : chosen) {
    const rendered = make();
    const [samples = new Float32Array()] = rendered.channels;
    const file = ogg ? await encodeOgg(rendered.channels) : await toMp3(rendered);
    writeFileSync(`${OUT}/${name}.${ogg ? 'ogg' : 'mp3'}`, file);
    const note = [
      `${(samples.length / RATE).toFixed(2)} s`,
      `peak ${(20 * Math.log10(peakOf(samples))).toFixed(1)}`,
      `loud ${loudness(rendered.channels).toFixed(1)}`,
      `${Math.round(brightness(samples))} Hz`,
      `${Math.ceil(file.length / 1024)} KB`,
    ].join('  ');
    console.log(`${name.padEnd(28)} ${note}`);
    drawn.push({ name, samples, note });
  }
  if (drawn.length > 0) writeFileSync(`${OUT}/${family}.png`, drawSounds(drawn, family === 'music'));
}
