import { type Control, timer } from '../engine';

const REST = 400;

/** For a moment the button does nothing, else the second of two hurried taps would pay for, or take, what comes next. */
export function restButton(button: Control) {
  button.mouseEnabled = false;
  timer.after(REST, button, () => {
    button.mouseEnabled = true;
  });
}
