import type { TextPiece } from '../../core/RichTextUtil';

/** The name of something that is found or used. */
export const named = (txt: string): TextPiece => ({ txt, color: '#ff871b' });

export const danger = (txt: string): TextPiece => ({ txt, color: '#ff0000' });
