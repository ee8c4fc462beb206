/*
 * Hands build steps to a limited number of worker threads. A job takes an idle thread, starts a
 * new one while the limit allows, or queues by rank; when it ends, its thread goes straight to the
 * first in the queue or back to the idle ones.
 */
import { Worker } from 'node:worker_threads';
import type { StepJob } from './stepWorker';

interface Waiting {
  rank: number;
  begin: (worker: Worker) => void;
}

/** Threads that run build steps; while all are busy, steps of higher rank get the next free one. */
export class StepWorkers {
  private readonly threads = new Set<Worker>();
  private readonly idle: Worker[] = [];
  private readonly waiting: Waiting[] = [];

  constructor(private readonly size: number) {}

  /** Gives the seconds that the step took. */
  async run(job: StepJob, rank: number): Promise<number> {
    let worker = await this.take(rank);
    try {
      return await new Promise<number>((resolve, reject) => {
        const listeners = {
          message: (answer: number | string) => end(answer),
          error: (fault: Error) => end(fault.stack ?? fault.message),
          exit: (code: number) => end(`the worker ended with code ${code}`),
        };
        // Whichever event comes first settles the job: a number is success, a text is failure. The
        // listeners are removed, so that a reused thread does not report to an earlier job.
        const end = (answer: number | string) => {
          worker.off('message', listeners.message).off('error', listeners.error).off('exit', listeners.exit);
          if (typeof answer === 'number') resolve(answer);
          else reject(new Error(`${job.name}: ${answer}`));
        };
        worker.on('message', listeners.message).on('error', listeners.error).on('exit', listeners.exit);
        worker.postMessage(job);
      });
    } catch (fault) {
      // A step may have taken its thread down with it; the next one gets a fresh thread.
      this.threads.delete(worker);
      await worker.terminate();
      worker = this.start();
      throw fault;
    } finally {
      // After a failure `worker` is already the replacement, so those waiting always get a thread
      // that can run.
      const next = this.waiting.shift();
      if (next) next.begin(worker);
      else this.idle.push(worker);
    }
  }

  async close(): Promise<void> {
    await Promise.all([...this.threads].map((worker) => worker.terminate()));
  }

  private take(rank: number): Worker | Promise<Worker> {
    const worker = this.idle.pop();
    if (worker) return worker;
    // Threads are started on demand, up to `size`.
    if (this.threads.size < this.size) return this.start();
    return new Promise((begin) => {
      this.waiting.push({ rank, begin });
      // The sort is stable: jobs of equal rank keep their order of arrival.
      this.waiting.sort((a, b) => b.rank - a.rank);
    });
  }

  private start(): Worker {
    const worker = new Worker(new URL('./startWorker.mjs', import.meta.url));
    this.threads.add(worker);
    return worker;
  }
}
