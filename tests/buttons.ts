import { Button, type Control, stage, strayTaps } from '../src/engine';
import type { LevelHud } from '../src/world/LevelHud';

interface Place {
  name: string;
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Where the controls are that answer touches; what stands in them belongs to them. */
export function buttonsOf(control: Control): Place[] {
  if (!control.visible) return [];
  if (!control.events.hasListener('click') && !control.events.hasListener('down')) {
    return Array.from({ length: control.numChildren }, (_, i) => control.getChildAt(i)).flatMap(buttonsOf);
  }
  const { x: left, y: top } = control.toStagePoint({ x: 0, y: 0 });
  const { x: right, y: bottom } = control.toStagePoint({ x: control.width, y: control.height });
  return [{ name: control.name, left, right, top, bottom }];
}

/** ms after which whatever is in view was seen. */
const SEEN = 350;

/** ms of that within which it was noticed. */
const NOTICED = 300;
/** ms after which no tap is remembered. */
const FORGOTTEN = 5000;
/** Taps are told apart by their times, so that these never go back. */
let now = 0;

/** Buttons that don't hear a tap though they were seen, if their place was tapped while they were grey or not there. */
export function deafButtons(view: Control, buttons: readonly Place[]): string[] {
  const isDeaf = ({ left, right, top, bottom }: Place, before: Partial<Control>, then: Partial<Control>) => {
    const place = stage.toScreen({ x: (left + right) / 2, y: (top + bottom) / 2 });
    const tap = () => {
      const isHeard = strayTaps.begin(1, place, now);
      strayTaps.end(1, place);
      return isHeard;
    };
    Object.assign(view, before);
    now += FORGOTTEN;
    tap();
    strayTaps.look(now);
    Object.assign(view, then);
    now += SEEN;
    // It was noticed a little after it came.
    strayTaps.look(now - NOTICED);
    return !tap();
  };
  return buttons
    .filter(
      (button) =>
        isDeaf(button, { visible: false }, { visible: true }) ||
        isDeaf(button, { disabled: true }, { disabled: false }),
    )
    .map(({ name }) => name);
}

/** Buttons that do nothing but look pressed. */
export function idleButtons(control: Control): string[] {
  if (control instanceof Button)
    return control.events.listenerCount > new Button().events.listenerCount ? [] : [control.name];
  return Array.from({ length: control.numChildren }, (_, i) => control.getChildAt(i)).flatMap(idleButtons);
}

/** The pairs that lie over each other; corners of round buttons may, by so much. */
export function covered(buttons: readonly Place[], corner = 0): [string, string][] {
  const isOver = (a: Place, b: Place) =>
    a.left + corner < b.right && b.left + corner < a.right && a.top + corner < b.bottom && b.top + corner < a.bottom;
  return buttons.flatMap((one, index) =>
    buttons
      .slice(index + 1)
      .filter((other) => isOver(one, other))
      .map((other): [string, string] => [one.name, other.name]),
  );
}

/** What lies over the area that turns the view and takes touches, but does nothing with them. */
export function deadSpots(hud: Control & LevelHud): string[] {
  const answers = (control: Control | null): boolean =>
    control !== null &&
    (control.events.hasListener('click') || control.events.hasListener('down') || answers(control.parent));
  const { x, y, width, height } = hud.turnArea;
  const dead = new Set<string>();
  for (let across = 5; across < width; across += 10) {
    for (let down = 5; down < height; down += 10) {
      const hit = hud.hit({ x: x + across, y: y + down });
      if (hit && !answers(hit)) dead.add(hit.name);
    }
  }
  return [...dead];
}
