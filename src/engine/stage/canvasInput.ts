import { stage } from './Stage';
import { touchInput } from './touchInput';

/** Hands the canvas's presses and the keyboard's keys to the stage. */
export function listenToCanvas(canvas: HTMLCanvasElement) {
  const at = (event: PointerEvent): [id: number, x: number, y: number] => {
    const { left, top } = canvas.getBoundingClientRect();
    return [event.pointerId, event.clientX - left, event.clientY - top];
  };
  canvas.addEventListener('pointerdown', (event) => {
    // So that a finger which leaves the canvas is still followed.
    canvas.setPointerCapture(event.pointerId);
    touchInput.down(...at(event));
  });
  canvas.addEventListener('pointermove', (event) => touchInput.move(...at(event)));
  canvas.addEventListener('pointerup', (event) => touchInput.up(...at(event), event.pointerType === 'mouse'));
  canvas.addEventListener('pointercancel', (event) => touchInput.leave(event.pointerId));
  canvas.addEventListener('pointerleave', (event) => touchInput.leave(event.pointerId));
  // The mouse press that browsers add to a tap would take the focus off the field that the tap has just opened.
  canvas.addEventListener('mousedown', (event) => {
    if (document.activeElement instanceof HTMLInputElement) event.preventDefault();
  });
  // A long press is the game's own.
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  globalThis.addEventListener('keydown', ({ code, repeat }) => {
    if (!repeat) stage.events.event('keydown', code);
  });
  globalThis.addEventListener('keyup', ({ code }) => stage.events.event('keyup', code));
}
