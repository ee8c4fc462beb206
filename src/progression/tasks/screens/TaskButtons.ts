import { type Control, timer } from '../../../engine';
import { bindButtons } from '../../../windows/bindButtons';

/** ms after a claim in which another tap at its place means one more, not the way that has moved up there. */
const HASTE = 500;

/** The buttons of a list of tasks: each claims what a task has brought, or leads to where it can be done. */
export class TaskButtons {
  private claimedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly screen: object) {}

  bind(button: Control, isDone: boolean, claim: () => void, go: () => void) {
    const act = () => {
      if (isDone) {
        this.claimedAt = timer.now;
        claim();
      } else if (timer.now - this.claimedAt >= HASTE) go();
    };
    bindButtons(this.screen, [[button, act]]);
  }
}
