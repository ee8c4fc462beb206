import { readFileSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';

const SIGN_OF_LIFE = 2000;
const SILENCE = 30_000;

/** A file that says which build is at work: another one waits for it, unless it has died. */
export class BuildLock {
  private readonly alive = setInterval(() => this.giveSign(), SIGN_OF_LIFE).unref();

  private constructor(private readonly file: string) {}

  static async take(file: string): Promise<BuildLock> {
    let told = false;
    for (;;) {
      try {
        writeFileSync(file, String(process.pid), { flag: 'wx' });
        return new BuildLock(file);
      } catch (fault) {
        if (!(fault instanceof Error && 'code' in fault && fault.code === 'EEXIST')) throw fault;
      }
      if (isAbandoned(file)) {
        removeOnce(file);
        continue;
      }
      if (!told) console.log('Another build is at work; this one waits for it.');
      told = true;
      await wait(100);
    }
  }

  /** On a busy machine this build may have been taken for dead, and its lock with it: it goes on all the same. */
  private giveSign() {
    try {
      utimesSync(this.file, new Date(), new Date());
    } catch {
      clearInterval(this.alive);
    }
  }

  release() {
    clearInterval(this.alive);
    rmSync(this.file, { force: true });
  }
}

/** Its process is gone, or has given no sign of life for long: another one may have got its number since. */
function isAbandoned(file: string): boolean {
  try {
    const owner = Number(readFileSync(file, 'utf8'));
    if (Date.now() - statSync(file).mtimeMs > SILENCE) return true;
    return owner > 0 && !isRunning(owner);
  } catch {
    // Released just now.
    return false;
  }
}

function isRunning(id: number): boolean {
  try {
    process.kill(id, 0);
    return true;
  } catch (fault) {
    return fault instanceof Error && 'code' in fault && fault.code === 'EPERM';
  }
}

/** Of several that wait, only one can move it away. */
function removeOnce(file: string) {
  try {
    const aside = `${file}.${process.pid}`;
    renameSync(file, aside);
    rmSync(aside);
  } catch {
    // Another one was faster.
  }
}
