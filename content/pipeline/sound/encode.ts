import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import { RATE } from './rate';

/** Samples of the loop's other end that the encoder hears before and after it, so that nothing marks the joint. */
const LEAD = 1152;
/** Samples by which the encoder itself comes late. */
const ENCODER_DELAY = 576;
const FRAME = 1152;
const BITRATES = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

interface EncodeOptions {
  loops?: boolean;
  /** Samples a second. */
  rate?: 32000 | 44100;
  /** From 0 (best) to 9 (smallest). */
  quality?: number;
}

export async function encodeOgg(channels: Float32Array[]): Promise<Uint8Array> {
  const encoder = await createOggEncoder();
  // Left out, the number is drawn by chance, and no two builds would be alike.
  encoder.configure({ sampleRate: RATE, channels: channels.length === 2 ? 2 : 1, vbrQuality: 2, oggSerialNo: 1 });
  return encodeWith(encoder, channels);
}

/**
 * An mp3 that players cut to the very samples that went in: a frame at its start tells how many to leave out at both
 * ends. So loops have no gap and effects come without delay.
 */
export async function encodeMp3(
  channels: Float32Array[],
  { loops = false, rate = RATE, quality = 5 }: EncodeOptions = {},
): Promise<Uint8Array> {
  const { length } = channels[0];
  const lead = loops ? LEAD : 0;
  const heard = channels.map((samples) => {
    const whole = new Float32Array(length + 2 * lead);
    for (let i = 0; i < whole.length; i++) whole[i] = samples[(i - lead + length) % length];
    return whole;
  });
  const encoder = await createMp3Encoder();
  encoder.configure({
    sampleRate: rate,
    outputSampleRate: rate,
    channels: channels.length === 2 ? 2 : 1,
    vbrQuality: quality,
  });
  const frames = encodeWith(encoder, heard);
  const count = countFrames(frames, rate);
  const delay = ENCODER_DELAY + lead;
  const info = infoFrame(frames, rate, count, delay, count * FRAME - length - delay);
  const file = new Uint8Array(info.length + frames.length);
  file.set(info);
  file.set(frames, info.length);
  return file;
}

function encodeWith(
  encoder: { encode(samples: readonly Float32Array[]): Uint8Array; finalize(): Uint8Array },
  channels: Float32Array[],
): Uint8Array {
  // What the encoder hands out is overwritten by its next call.
  const parts = [encoder.encode(channels).slice(), encoder.finalize().slice()];
  return Uint8Array.from(Buffer.concat(parts));
}

function countFrames(mp3: Uint8Array, rate: number): number {
  let count = 0;
  for (let at = 0; at < mp3.length; count++) {
    const [sync = 0, , third = 0] = mp3.subarray(at, at + 4);
    const bitrate = BITRATES[third >> 4];
    if (sync !== 0xff || !bitrate) throw new Error(`No mp3 frame at byte ${at}`);
    at += Math.floor((144000 * bitrate) / rate) + ((third >> 1) & 1);
  }
  return count;
}

function infoFrame(frames: Uint8Array, rate: number, count: number, delay: number, padding: number): Uint8Array {
  const bitrate = 64;
  const frame = new Uint8Array(Math.floor((144000 * bitrate) / rate));
  const view = new DataView(frame.buffer);
  const mono = frames[3] >> 6 === 3;
  frame.set([0xff, 0xfb, (BITRATES.indexOf(bitrate) << 4) | (frames[2] & 0b1100), frames[3]]);
  const text = (at: number, letters: string) => frame.set(Buffer.from(letters, 'latin1'), at);
  const tag = 4 + (mono ? 17 : 32);
  text(tag, 'Xing');
  view.setUint32(tag + 4, 0b111);
  view.setUint32(tag + 8, count);
  view.setUint32(tag + 12, frames.length + frame.length);
  for (let i = 0; i < 100; i++) frame[tag + 16 + i] = Math.floor((i * 256) / 100);
  const encoder = tag + 116;
  text(encoder, 'LAME3.100');
  frame[encoder + 9] = 4;
  frame.set([delay >> 4, ((delay & 15) << 4) | (padding >> 8), padding & 255], encoder + 21);
  view.setUint32(encoder + 28, frames.length + frame.length);
  view.setUint16(encoder + 34, checksum(frame.subarray(0, encoder + 34)));
  return frame;
}

function checksum(bytes: Uint8Array): number {
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = sum & 1 ? (sum >> 1) ^ 0xa001 : sum >> 1;
  }
  return sum;
}
