import { RichText } from '../engine';
import { DARK } from '../windows/ui/marks';

/** A few words, maybe in a colour of their own. */
export type TextPiece = string | { txt: string; color?: string };

export class RichTextUtil {
  /** A block of text in several colours. Texts are shown as they are: none of them can change the look of the others. */
  static SetHighlightText(
    pieces: readonly TextPiece[],
    fontSize: number,
    width: number,
    bold: boolean,
    font = 'Microsoft YaHei',
    align = 'left',
  ): RichText {
    const block = new RichText();
    Object.assign(block, { fontSize, width, bold, font, align, leading: 5, wordWrap: true });
    block.runs = pieces.map((piece) =>
      typeof piece === 'string' ? { text: piece, color: DARK } : { text: piece.txt, color: piece.color ?? DARK },
    );
    return block;
  }
}
