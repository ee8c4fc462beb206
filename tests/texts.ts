import { Button, type Control, Label, RichText } from '../src/engine';

interface Area {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

export interface ShownText extends Area {
  text: string;
  /** On the stage, whatever it is scaled by. */
  size: number;
  /** How far it reaches beyond what it stands in. */
  over: number;
  isCut: boolean;
}

const EVERYWHERE: Area = { left: -Infinity, right: Infinity, top: -Infinity, bottom: Infinity };

function areaOf(control: Control, x = 0, y = 0, width = control.width, height = control.height): Area {
  const { x: left, y: top } = control.toStagePoint({ x, y });
  const { x: right, y: bottom } = control.toStagePoint({ x: x + width, y: y + height });
  return { left, right, top, bottom };
}

const common = (a: Area, b: Area): Area => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  top: Math.max(a.top, b.top),
  bottom: Math.min(a.bottom, b.bottom),
});

/** How far two areas lie over each other, in the direction in which it is less. */
export function overlap(a: Area, b: Area): number {
  const { left, right, top, bottom } = common(a, b);
  return Math.min(right - left, bottom - top);
}

/** What scrolls goes on beyond the edge, and names hang below round buttons. */
function roomIn(parent: Control): Area {
  const { clips } = parent;
  const area = areaOf(parent);
  return clips || parent instanceof Button ? { ...area, top: clips ? -Infinity : area.top, bottom: Infinity } : area;
}

const overhang = (text: Area, room: Area): number =>
  Math.max(room.left - text.left, text.right - room.right, room.top - text.top, text.bottom - room.bottom);

/** The part of the free room that stands before the text. */
const SLACK: Record<string, number> = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** The texts that are to be seen, each where its letters are. */
export function textsOf(control: Control, window = EVERYWHERE): ShownText[] {
  if (!control.visible || control.alpha === 0) return [];
  if (control instanceof Label || control instanceof RichText) {
    const text = control instanceof Label ? control.text : control.runs.map((run) => run.text).join('');
    const { textWidth, textHeight, parent } = control;
    const [top, right, bottom, left] = control.padding.split(',').map(Number);
    const x = left + (control.width - left - right - textWidth) * SLACK[control.align];
    const y = top + (control.height - top - bottom - textHeight) * SLACK[control.valign];
    const area = areaOf(control, x, y, textWidth, textHeight);
    const isSeen = text.trim() !== '' && overlap(area, window) > 0;
    if (!isSeen || !parent) return [];
    const size = (control.fontSize * (area.bottom - area.top)) / textHeight;
    const isCut = control.overflow !== 'visible' && (textWidth > control.width || textHeight > control.height + 1);
    return [{ ...area, text, size, isCut, over: overhang(area, roomIn(parent)) }];
  }
  const inside = control.clips ? common(window, areaOf(control)) : window;
  return Array.from({ length: control.numChildren }, (_, i) => control.getChildAt(i)).flatMap((child) =>
    textsOf(child, inside),
  );
}
