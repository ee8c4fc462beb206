import { spaceRenderer } from '../../src/engine/space';

/** What a thing costs: its name, ms, and where it draws, its draw calls and triangles. */
export type Figure = [label: string, ms: number, ...drawn: number[]];

interface Task {
  label: string;
  run(round: number): void;
  draws?: boolean;
}

const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1];

/**
 * Median processor time of several things. They are done in turn, so that whatever else the machine is at hits all alike;
 * the graphics card catches up between them. Each is done twice at a time, since shadows are drawn with every other picture.
 */
export async function measure(tasks: Task[], rounds = 60): Promise<Figure[]> {
  const times: number[][] = tasks.map(() => []);
  const drawn = tasks.map(() => ({ calls: 0, triangles: 0 }));
  // The browser takes a while to make the code fast.
  const warmUp = rounds / 2;
  for (let round = 0; round < warmUp + rounds; round++) {
    for (const [i, { run }] of tasks.entries()) {
      let took = 0;
      for (const half of [0, 1]) {
        const start = performance.now();
        run(round * 2 + half);
        await Promise.resolve();
        took += performance.now() - start;
        const { calls, triangles } = spaceRenderer.webgl.info.render;
        if (round >= warmUp && calls > drawn[i].calls) drawn[i] = { calls, triangles };
        spaceRenderer.context.finish();
      }
      if (round >= warmUp) times[i].push(took / 2);
    }
  }
  return tasks.map(({ label, draws }, i) => [
    label,
    median(times[i]),
    ...(draws ? [drawn[i].calls, drawn[i].triangles] : []),
  ]);
}
