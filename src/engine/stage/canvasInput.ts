import type { Control } from './Control';
import { stage } from './Stage';
import { strayTaps } from './StrayTaps';
import { TextInput } from './TextInput';
import { touchInput } from './touchInput';

/** Hands the canvas's presses and the keyboard's keys to the stage. */
export function listenToCanvas(canvas: HTMLCanvasElement) {
  listenToPointers(canvas);
  listenToKeys();
  stage.events.on('move', canvas, ({ target }) => {
    canvas.style.cursor = cursorOver(target);
  });
}

/** Of a mouse only the first button counts. */
const isPressing = ({ pointerType, type, buttons }: PointerEvent) =>
  pointerType === 'touch' ? type !== 'pointerup' : (buttons & 1) === 1;

function listenToPointers(canvas: HTMLCanvasElement) {
  const at = (event: MouseEvent): [x: number, y: number] => {
    const { left, top } = canvas.getBoundingClientRect();
    return [event.clientX - left, event.clientY - top];
  };
  const pressed = new Set<number>();
  const follow = (event: PointerEvent) => {
    const { pointerId: id, pointerType, timeStamp: time } = event;
    const [x, y] = at(event);
    const isDown = isPressing(event);
    // While another button is held, the first one goes down and up by moves.
    if (isDown === pressed.has(id)) touchInput.move(id, x, y, time);
    else if (isDown) {
      pressed.add(id);
      // So that a finger which leaves the canvas is still followed.
      canvas.setPointerCapture(id);
      if (strayTaps.begin(id, { x, y }, time)) touchInput.down(id, x, y, true, time);
    } else {
      pressed.delete(id);
      touchInput.up(id, x, y, pointerType === 'mouse', time);
      strayTaps.end(id, { x, y });
    }
  };
  const leave = ({ pointerId }: PointerEvent) => {
    pressed.delete(pointerId);
    strayTaps.leave(pointerId);
    touchInput.leave(pointerId);
  };
  for (const change of ['pointerdown', 'pointermove', 'pointerup'] as const) canvas.addEventListener(change, follow);
  for (const end of ['pointercancel', 'pointerleave'] as const) canvas.addEventListener(end, leave);
  canvas.addEventListener('wheel', (event) => {
    const { deltaX, deltaY, ctrlKey } = event;
    // With Ctrl it enlarges the page.
    if (!ctrlKey) touchInput.turnWheel(...at(event), Math.abs(deltaX) > Math.abs(deltaY) ? deltaX : deltaY);
  });
  // The mouse press that browsers add to a tap would take the focus off the field that the tap has just opened.
  canvas.addEventListener('mousedown', (event) => {
    if (document.activeElement instanceof HTMLInputElement) event.preventDefault();
  });
  // A long press is the game's own.
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}

function listenToKeys() {
  const held = new Set<string>();
  const release = (code: string) => {
    if (held.delete(code)) stage.events.event('keyup', code);
  };
  globalThis.addEventListener('keydown', (event) => {
    const { code, ctrlKey, altKey, metaKey } = event;
    // Macs don't tell which keys are released while Command is held.
    if (metaKey) held.forEach(release);
    // Keys pressed together with these belong to the browser.
    if (ctrlKey || altKey || metaKey) return;
    if (code === 'Tab') {
      // It would take the focus out of the game, which then stands still.
      event.preventDefault();
      return;
    }
    held.add(code);
    stage.events.event('keydown', code);
  });
  globalThis.addEventListener('keyup', ({ code }) => release(code));
  // Another window takes the keys without telling of their release.
  globalThis.addEventListener('blur', () => held.forEach(release));
}

function cursorOver(target: Control | null): string {
  for (let control = target; control && control !== stage.root; control = control.parent) {
    if (control instanceof TextInput) return 'text';
    if (control.hearsClicks) return 'pointer';
  }
  return '';
}
