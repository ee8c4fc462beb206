import { Control, Image, Label } from '../../engine';
import { ownId } from '../../server/ServerCall';
import { showFace } from '../../windows/showFace';
import { showName } from '../../windows/showName';
import type { ChatMessageInfo } from '../ChatStore';
import { ChatBoxUI, WORDS } from '../ui/ChatBoxUI';
import { ChatBtnView } from './ChatBtnView';
import { isMap, readable } from './chatText';
import { visitMap } from './sharedMaps';

const NAME_ROOM = 220;
/** Beside the words: a face at either side, and the plate's borders. */
const MARGINS = 188;
/** No letter is wider: a short line is known to fit without being measured. */
const WIDEST_LETTER = 20;
const FIRST = 94;
const GAP = 10;

const ruler = Object.assign(new Label(), WORDS);

/** Stands controls side by side, beginning at the face, and tells how far they reach. */
function stand(side: 'left' | 'right', controls: readonly Control[]): number {
  let at = FIRST;
  for (const control of controls) {
    control[side] = at;
    if (control.visible) at += control.width + GAP;
  }
  return at - GAP;
}

/** One chat line. */
export class ChatBoxView extends ChatBoxUI {
  /** How high a line gets in a box of this width. */
  static heightOf({ text }: ChatMessageInfo, width: number): number {
    const words = readable(text);
    const room = width - MARGINS;
    if (words.length * WIDEST_LETTER <= room) return 70;
    ruler.width = room;
    ruler.text = words;
    return 50 + 20 * ruler.lines.length;
  }

  constructor({ Id, name, tx, text, time, isHorn }: ChatMessageInfo, width: number, colour: string) {
    super();
    const isOwn = Id === ownId();
    const side = isOwn ? 'right' : 'left';
    const box = isOwn ? this.meBox : this.heBox;
    (isOwn ? this.heBox : this.meBox).destroy();
    const timeLabel = box.find('timeLabel', Label);
    const nameLabel = box.find('nameLabel', Label);
    const hornImg = box.find('hornImg', Image);
    const textLabel = box.find('textLabel', Label);
    const go = box.find('go', Image);

    timeLabel.text = `[${time.slice(time.indexOf(' ') + 1)}]`;
    showName(nameLabel, isOwn ? '我' : name, NAME_ROOM);
    if (!isOwn) nameLabel.color = colour;
    if (isHorn) textLabel.color = colour;
    hornImg.visible = isHorn;
    textLabel.width = width - MARGINS;
    textLabel.text = readable(text);
    textLabel.width = textLabel.textWidth;
    go.visible = isMap(text);
    const head = stand(side, [timeLabel, nameLabel, hornImg]);
    const words = stand(side, [textLabel, go]);
    const plate = box.find('plate', Image);
    plate.width = Math.max(head, words) + FIRST - 2 * (plate[side] ?? 0);

    showFace(box.find('txImg', Image), tx);
    go.events.on('click', this, () => visitMap(Id, text));
    const face = box.find('txBox', Control);
    if (!isOwn) face.events.on('click', this, () => new ChatBtnView(Id, face));
  }
}
