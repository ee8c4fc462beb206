import { hostTimer } from '../../engine';

const PATIENCE = 10_000;

/** Hosts may fail to answer, or answer twice. `done` hears the first answer, or none when it takes too long. */
export function firstAnswer<Answer>(
  ask: (answer: (value?: Answer) => void) => void,
  done: (value?: Answer) => void,
  patience = PATIENCE,
) {
  let isOver = false;
  const end = (value?: Answer) => {
    if (isOver) return;
    isOver = true;
    stopWaiting();
    done(value);
  };
  const stopWaiting = hostTimer.after(patience, end);
  ask(end);
}
