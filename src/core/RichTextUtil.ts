import { RichText } from '../engine';
import { GetSDK } from '../platform/GetSDK';

export interface TextPiece {
  /** "name" stands for the player's nickname. */
  txt: string;
  color?: string;
}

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
    block.runs = pieces.map(({ txt, color = '#3d4546' }) => ({
      text: txt === 'name' ? GetSDK().nickname : txt,
      color,
    }));
    return block;
  }
}
