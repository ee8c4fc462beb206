import { expect, onTestFinished, test } from 'vitest';
import { StagePage } from './page';

/** What the page would play is mixed instead, as fast as the machine can. */
const script = `
  const Mixer = OfflineAudioContext;
  window.AudioContext = class extends Mixer {
    constructor() {
      super(2, 24 * 48000, 48000);
      window.mixer = this;
    }
    get state() {
      return 'running';
    }
  };`;
const options = { width: 200, height: 112, script };

test('who is hit hears it through the noise of a fight, and nothing is torn', async () => {
  const page = await StagePage.open('fight', options);
  onTestFinished(() => page.close());
  const { peak, hits } = await page.page.evaluate(() => window.mixFight(false));
  const other = await page.openDevice(options);
  const rest = await other.page.evaluate(() => window.mixFight(true));
  /** dB between the cry and all else, in the half octave where it stands out most. */
  const above = hits.map((bands, hit) =>
    Math.max(...bands.map((power, band) => 10 * Math.log10(Math.max(power / rest.hits[hit][band] - 1, 0.01)))),
  );
  console.log(`${peak.toFixed(1)} dBTP; cries stand out by ${above.map((one) => one.toFixed(0)).join(', ')} dB`);
  expect(above.length).toBeGreaterThan(9);
  expect(above.filter((one) => one < 6).length).toBeLessThanOrEqual(above.length / 10);
  expect(peak).toBeLessThan(-1);
});
