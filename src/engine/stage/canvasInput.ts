import { stage } from './Stage';
import { StrayTaps } from './StrayTaps';
import { touchInput } from './touchInput';

/** Hands the canvas's presses and the keyboard's keys to the stage. */
export function listenToCanvas(canvas: HTMLCanvasElement) {
  const at = (event: PointerEvent): [id: number, x: number, y: number] => {
    const { left, top } = canvas.getBoundingClientRect();
    return [event.pointerId, event.clientX - left, event.clientY - top];
  };
  const taps = new StrayTaps();
  canvas.addEventListener('pointerdown', (event) => {
    // So that a finger which leaves the canvas is still followed.
    canvas.setPointerCapture(event.pointerId);
    const [id, x, y] = at(event);
    if (taps.begin({ x, y }, event.timeStamp)) touchInput.down(id, x, y);
  });
  canvas.addEventListener('pointermove', (event) => touchInput.move(...at(event)));
  canvas.addEventListener('pointerup', (event) => {
    touchInput.up(...at(event), event.pointerType === 'mouse');
    taps.end(event.timeStamp);
  });
  canvas.addEventListener('pointercancel', (event) => touchInput.leave(event.pointerId));
  canvas.addEventListener('pointerleave', (event) => touchInput.leave(event.pointerId));
  // The mouse press that browsers add to a tap would take the focus off the field that the tap has just opened.
  canvas.addEventListener('mousedown', (event) => {
    if (document.activeElement instanceof HTMLInputElement) event.preventDefault();
  });
  // A long press is the game's own.
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  const held = new Set<string>();
  globalThis.addEventListener('keydown', ({ code }) => {
    if (held.has(code)) return;
    held.add(code);
    stage.events.event('keydown', code);
  });
  const release = (code: string) => {
    if (held.delete(code)) stage.events.event('keyup', code);
  };
  globalThis.addEventListener('keyup', ({ code }) => release(code));
  // Another window takes the keys without telling of their release.
  globalThis.addEventListener('blur', () => held.forEach(release));
}
