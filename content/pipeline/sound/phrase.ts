import { note } from './note';

export interface Note {
  /** Hz. */
  pitch: number;
  /** Both in beats. */
  at: number;
  length: number;
}

/** Reads a line of music: 'F#5:1.5 E5:.5 -:2' is two notes and a rest with their beats; '|' is for the eye. */
export function phrase(line: string, beats: number): Note[] {
  const notes: Note[] = [];
  let at = 0;
  for (const word of line.split(/[\s|]+/).filter(Boolean)) {
    const [name = '', length] = word.split(':');
    if (name !== '-') notes.push({ pitch: note(name), at, length: Number(length) });
    at += Number(length);
  }
  if (Math.abs(at - beats) > 1e-6) throw new Error(`A phrase of ${at} beats where ${beats} are wanted: ${line}`);
  return notes;
}
