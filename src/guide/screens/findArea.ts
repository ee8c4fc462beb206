import { type Control, List, stage } from '../../engine';
import type { GuideStepInfo } from './GuideStepInfo';

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
  /** The place to touch. */
  aim: { x: number; y: number };
}

function findControl(name: string): Control | undefined {
  const [first, part] = name.split('.');
  const found = stage.topmost(first);
  if (!(found instanceof List)) return found;
  return part ? found.cells.flatMap((cell) => cell.topmost(part) ?? []).at(0) : found.cells[0];
}

/** The screen that a control belongs to. */
export function screenOf(control: Control | null | undefined): Control | null | undefined {
  let view = control;
  while (view && view.parent !== stage.root) view = view.parent;
  return view;
}

/** Where a step's controls are on the stage, and first of all the first; nowhere while one of them can't be pressed. */
export function findArea({ hole, beside }: GuideStepInfo): Area | undefined {
  if (!hole) return undefined;
  if (typeof hole !== 'string') {
    const [x, y, width, height] = hole;
    const aim = { x: stage.width / 2 + x, y: stage.height / 2 + y };
    return { x: aim.x - width / 2, y: aim.y - height / 2, width, height, aim };
  }
  const names = beside ? [hole, beside] : [hole];
  const found = names.flatMap((name) => findControl(name) ?? []).filter((control) => !control.disabled);
  if (found.length < names.length) return undefined;
  const starts = found.map((control) => control.toStagePoint({ x: 0, y: 0 }));
  const ends = found.map((control) => control.toStagePoint({ x: control.width, y: control.height }));
  const x = Math.min(...starts.map((start) => start.x));
  const y = Math.min(...starts.map((start) => start.y));
  const width = Math.max(...ends.map((end) => end.x)) - x;
  const height = Math.max(...ends.map((end) => end.y)) - y;
  return { x, y, width, height, aim: { x: (starts[0].x + ends[0].x) / 2, y: (starts[0].y + ends[0].y) / 2 } };
}
