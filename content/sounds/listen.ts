// Measures sounds, draws them and writes them as files to listen to, below build/listen:
// npx tsx content/sounds/listen.ts [--ogg] [names or modules …]
import { save } from '../pipeline/save';
import { drawSounds } from '../pipeline/sound/drawSounds';
import { encodeOgg } from '../pipeline/sound/encode';
import { brightness, loudness, peakOf } from '../pipeline/sound/measure';
import { RATE } from '../pipeline/sound/rate';
import { toMp3 } from '../pipeline/sound/render';
import { catalogue } from './catalogue';

/**
 * Output goes into one folder whatever the module, so the names alone keep files apart.
 */
const OUT = 'build/listen';
/**
 * Words that start with two dashes are options; the rest pick sounds, and with none left every
 * sound is drawn.
 */
const wanted = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const ogg = process.argv.includes('--ogg');

// The Set keeps each module once, so that its sounds share one picture.
for (const module of new Set(catalogue.map((one) => one.module))) {
  const drawn = [];
  for (const { name, kind, render } of catalogue.filter((one) => one.module === module)) {
    // A name picks one sound, a module all of its own. Skipping here, ahead of render, saves the
    // drawing.
    if (wanted.length > 0 && !wanted.includes(name) && !wanted.includes(module)) continue;
    const rendered = render();
    // Length, peak and brightness come from the first channel alone; the full loudness takes them
    // all.
    const [samples = new Float32Array()] = rendered.channels;
    const file = ogg ? await encodeOgg(rendered.channels) : await toMp3(rendered);
    save(`${OUT}/${name}.${ogg ? 'ogg' : 'mp3'}`, file);
    // The peak is in decibels: 1 prints as 0.0, and 0.5 as -6.0.
    const note = [
      `${(samples.length / RATE).toFixed(2)} s`,
      `peak ${(20 * Math.log10(peakOf(samples))).toFixed(1)}`,
      `on a phone ${rendered.loudness.toFixed(1)}`,
      `in full ${loudness(rendered.channels).toFixed(1)}`,
      `${Math.round(brightness(samples))} Hz`,
      `${Math.ceil(file.length / 1024)} KB`,
    ].join('  ');
    console.log(`${name.padEnd(26)} ${kind.padEnd(8)} ${note}`);
    drawn.push({ name, samples, note });
  }
  // A module of which nothing was wanted leaves no empty picture.
  if (drawn.length > 0) save(`${OUT}/${module}.png`, drawSounds(drawn, module.endsWith('Music')));
}
