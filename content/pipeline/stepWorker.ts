import { mkdirSync, rmSync } from 'node:fs';
import { parentPort } from 'node:worker_threads';
import { loadSteps } from './stepModules';

export interface StepJob {
  module: string;
  name: string;
  outDir: string;
  builtDir: string;
}

parentPort?.on('message', async (job: StepJob) => {
  try {
    rmSync(job.outDir, { recursive: true, force: true });
    mkdirSync(job.outDir, { recursive: true });
    const step = (await loadSteps(job.module)).find(({ name }) => name === job.name);
    if (!step) throw new Error(`No step "${job.name}" in ${job.module}`);
    await step.run(job.outDir, job.builtDir);
    parentPort?.postMessage(null);
  } catch (fault) {
    parentPort?.postMessage(fault instanceof Error ? (fault.stack ?? fault.message) : String(fault));
  }
});
