/** Sounds that are the notes of one scale, the lowest first. */
export const NoteTable: readonly string[] = [
  'note1',
  'note2',
  'note3',
  'note4',
  'note5',
  'note6',
  'note7',
  'note8',
  'note9',
];
