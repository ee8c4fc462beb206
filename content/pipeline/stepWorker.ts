/*
 * Runs a build step for each message: empties its output folder, loads the step by module and
 * name, and answers with a number on success or a string on failure.
 */
import { mkdirSync, rmSync } from 'node:fs';
import { parentPort } from 'node:worker_threads';
import { loadSteps } from './stepModules';

export interface StepJob {
  module: string;
  name: string;
  outDir: string;
  builtDir: string;
}

/** Answers with the seconds it took, or with what went wrong. */
parentPort?.on('message', async (job: StepJob) => {
  const began = performance.now();
  try {
    // Files of an earlier run would otherwise mix with the new ones; force accepts a missing
    // folder.
    rmSync(job.outDir, { recursive: true, force: true });
    mkdirSync(job.outDir, { recursive: true });
    const step = (await loadSteps(job.module)).find(({ name }) => name === job.name);
    if (!step) throw new Error(`No step "${job.name}" in ${job.module}`);
    await step.run(job.outDir, job.builtDir);
    parentPort?.postMessage((performance.now() - began) / 1000);
  } catch (fault) {
    parentPort?.postMessage(fault instanceof Error ? (fault.stack ?? fault.message) : String(fault));
  }
});
