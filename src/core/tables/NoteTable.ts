/** Sounds that are the notes of one scale, the lowest first. */
export const NoteTable = Array.from({ length: 9 }, (_, step) => `note${step + 1}`);
