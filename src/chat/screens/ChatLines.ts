import { Control, type Panel, Tween, timer } from '../../engine';
import type { ChatMessageInfo } from '../ChatStore';
import { ChatBoxView } from './ChatBoxView';

const FIRST_TOP = 20;
const GAP = 10;
const SIDES = 40;
/** So far above and below the panel lines are drawn too, for a finger that scrolls fast. */
const AHEAD = 100;
const GLIDE = 200;

interface Row {
  line: ChatMessageInfo;
  top: number;
  height: number;
  box?: ChatBoxView;
}

/** The lines in a chat's panel, the newest at the end. Only those in view are drawn. */
export class ChatLines {
  private rows: Row[] = [];
  /** Makes the panel's content as high as all lines. */
  private readonly floor = new Control();

  constructor(
    private readonly panel: Panel,
    private readonly colourOf: (line: ChatMessageInfo) => string,
  ) {
    panel.addChild(this.floor);
    timer.everyFrame(panel, () => this.draw());
  }

  /** Shows a conversation from its end. */
  show(lines: readonly ChatMessageInfo[]) {
    for (const { box } of this.rows) box?.destroy();
    this.rows = [];
    this.floor.y = 0;
    this.append(lines);
    this.panel.scrollY = this.end;
    this.draw();
  }

  /** Shows what has come to the same conversation since. */
  follow(lines: readonly ChatMessageInfo[]) {
    this.append(lines.slice(this.rows.length));
    Tween.to(this.panel, { scrollY: this.end }, GLIDE, { ease: 'quadOut' });
  }

  private get end(): number {
    return Math.max(0, this.floor.y - this.panel.height);
  }

  private append(lines: readonly ChatMessageInfo[]) {
    const width = this.panel.width - SIDES;
    for (const line of lines) {
      const last = this.rows.at(-1);
      const top = last ? last.top + last.height + GAP : FIRST_TOP;
      const height = ChatBoxView.heightOf(line, width);
      this.rows.push({ line, top, height });
      this.floor.y = top + height + GAP;
    }
  }

  private draw() {
    const { panel } = this;
    const [from, to] = [panel.scrollY - AHEAD, panel.scrollY + panel.height + AHEAD];
    for (const row of this.rows) {
      const isNear = row.top < to && row.top + row.height > from;
      if (isNear && !row.box) {
        row.box = new ChatBoxView(row.line, panel.width - SIDES, this.colourOf(row.line));
        Object.assign(row.box, { y: row.top, height: row.height });
        panel.addChild(row.box);
      } else if (!isNear && row.box) {
        row.box.destroy();
        row.box = undefined;
      }
    }
  }
}
