import { spawnSync } from 'node:child_process';

/** Builds to try out lie here, and never where somebody may be about to publish theirs. */
export const TRIALS = 'build/trials';

/** Runs `npm run build` with these options, for tests and measurements. */
export function makeBuild(options: string[] = [], settings: Record<string, string> = {}) {
  const env = { ...process.env, ...settings, BUILD_INTO: TRIALS };
  const { status, stdout, stderr } = spawnSync(process.execPath, ['tools/build.mjs', ...options], {
    encoding: 'utf8',
    env,
  });
  if (status !== 0) throw new Error(stdout + stderr);
}
