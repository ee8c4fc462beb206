import { Box, Label, type Panel, timer } from '../../engine';

const STYLE = { fontSize: 22, color: '#000000', wordWrap: true };
const EDGE = { top: 20, side: 10 };

/**
 * Puts a text into a panel, a label a paragraph. A label is one picture, and the whole text would be a higher one than
 * phones can draw; of these, only those near the panel's window are drawn.
 */
export function layText(panel: Panel, text: string, leading: number) {
  let y = EDGE.top;
  const paragraphs = text.split('\n').map((line) => {
    const label = Object.assign(new Label(line || ' '), STYLE, { leading, width: panel.width - 2 * EDGE.side });
    const paragraph = Object.assign(new Box(), {
      x: EDGE.side,
      y,
      width: label.width,
      height: label.textHeight + leading,
    });
    paragraph.addChild(label);
    panel.addChild(paragraph);
    y += paragraph.height;
    return { label, top: paragraph.y, bottom: y };
  });
  timer.everyFrame(panel, () => {
    const [start, end] = [panel.scrollY - panel.height, panel.scrollY + 2 * panel.height];
    for (const { label, top, bottom } of paragraphs) label.visible = bottom > start && top < end;
  });
}
