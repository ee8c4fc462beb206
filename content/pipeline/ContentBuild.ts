/*
 * Compares a hash of everything a step depends on with the record of its last run, and runs the
 * step in a worker thread if they differ or a file is missing. Steps start as soon as those they
 * need are done, and pass their hashes on, so a change reaches all that depend on it. Results are
 * made in a work folder and then moved into the shared output. A lock keeps other builds out from
 * the first look at the records to the last write.
 */
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmdirSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join, relative } from 'node:path';
import { BuildLock } from './BuildLock';
import type { BuildStep } from './BuildStep';
import { InputHasher } from './inputHash';
import { StepWorkers } from './StepWorkers';
import { findSteps } from './stepModules';

interface StepRecord {
  hash: string;
  files: string[];
}

/** Brings the built packs up to date: runs the steps whose inputs changed and removes what no step makes any more. */
export class ContentBuild {
  readonly outDir: string;
  private readonly cacheDir: string;
  private readonly stateDir: string;
  private readonly hasher: InputHasher;
  private readonly workers = new StepWorkers(Math.max(1, availableParallelism() - 1));
  /**
   * Which step made or kept each file in this run. It is never emptied and the workers are closed
   * at the end, so an instance serves for one run.
   */
  private readonly makers = new Map<string, string>();
  private readonly needs = new Map<string, string[]>();
  private built = 0;

  constructor(private readonly root: string) {
    this.outDir = join(root, 'build/content');
    this.cacheDir = join(root, 'build/cache');
    this.stateDir = join(this.cacheDir, 'steps');
    this.hasher = new InputHasher(root);
  }

  /** `only`: names of steps, or beginnings of names; others are left as they are, unless one of these needs them. */
  async run(only: string[] = []): Promise<{ steps: number; built: number }> {
    // The folders come before the lock, whose file lies in the cache folder.
    mkdirSync(this.outDir, { recursive: true });
    mkdirSync(this.stateDir, { recursive: true });
    const lock = await BuildLock.take(join(this.cacheDir, 'lock'));
    try {
      return await this.bringUpToDate(only);
    } finally {
      // Threads end before the lock is released, so that none still writes when the next build
      // begins.
      await this.workers.close();
      lock.release();
    }
  }

  private async bringUpToDate(only: string[]): Promise<{ steps: number; built: number }> {
    // Left by a build that was broken off.
    rmSync(join(this.cacheDir, 'work'), { recursive: true, force: true });
    const all = await findSteps(this.root);
    const names = all.map(({ step }) => step.name);
    // No file is claimed yet, so everything a vanished step made is removed; a step that has taken
    // over such a file then finds it missing and makes it.
    this.removeForgotten(names);
    for (const { step } of all) {
      this.needs.set(
        step.name,
        names.filter((name) => matches(name, step.needs ?? [])),
      );
    }

    // One promise for each step, so a step that several others need runs once.
    const running = new Map<string, Promise<string>>();
    const start = (name: string, path: string[]): Promise<string> => {
      // Checked before the lookup, because a step is entered in `running` only after its needs
      // have started; a circle would otherwise recurse without end. Two steps that need each other
      // give `a > b > a`.
      if (path.includes(name)) throw new Error(`Build steps need each other: ${[...path, name].join(' > ')}`);
      const known = running.get(name);
      if (known) return known;
      const entry = all.find(({ step }) => step.name === name);
      if (!entry) throw new Error(`There is no build step "${name}"`);
      const before = (this.needs.get(name) ?? []).map((other) => start(other, [...path, name]));
      const done = Promise.all(before).then((hashes) => this.update(entry.module, entry.step, hashes));
      running.set(name, done);
      return done;
    };

    const wanted = names.filter((name) => only.length === 0 || matches(name, only));
    const results = await Promise.allSettled(wanted.map((name) => start(name, [])));
    // When a step has failed, others that the same one needs may still be at work.
    await Promise.allSettled(running.values());
    // A failed need rejects all that wait for it with the same reason; the set reports it once.
    const faults = new Set(results.flatMap((result) => (result.status === 'rejected' ? [String(result.reason)] : [])));
    if (faults.size > 0) throw new Error([...faults].join('\n\n'));
    return { steps: running.size, built: this.built };
  }

  /** Builds the step if need be and gives the hash of all that went into it. */
  private async update(module: string, step: BuildStep, needed: string[]): Promise<string> {
    // Hashes of needed steps stand in for their files. Rebuilding a step only because a file was
    // missing leaves its hash as it was, so those that depend on it are not built again.
    const hash = createHash('sha1')
      .update([this.hasher.hash(step.inputs), step.text?.() ?? '', ...needed].join())
      .digest('hex');
    const record = this.readRecord(step.name);
    if (record?.hash === hash && record.files.every((file) => existsSync(join(this.outDir, file)))) {
      this.claim(step.name, record.files);
      return hash;
    }

    const workDir = join(this.cacheDir, 'work', fileName(step.name));
    const madeDir = join(workDir, 'content');
    try {
      const job = { module, name: step.name, outDir: madeDir, builtDir: this.outDir };
      const seconds = await this.workers.run(job, this.chainAfter(step.name));
      // Paths are relative to the `content` folder in the work folder. A file written to
      // `../cache/x` keeps that path and so lands in `build/cache/x` when moved.
      const files = listFiles(workDir).map((file) => relative(madeDir, file));
      // Comes before any file is moved, so a clash with another step leaves the output untouched.
      this.claim(step.name, files);

      // The old record goes first and the new one is written last. A build broken off in between
      // leaves no record, and the step runs again.
      rmSync(this.recordFile(step.name), { force: true });
      this.removeFiles((record?.files ?? []).filter((file) => !files.includes(file)));
      for (const file of files) {
        mkdirSync(dirname(join(this.outDir, file)), { recursive: true });
        renameSync(join(madeDir, file), join(this.outDir, file));
      }
      writeFileSync(this.recordFile(step.name), JSON.stringify({ hash, files } satisfies StepRecord));
      this.built++;
      console.log(`${step.name}: ${files.length} files, ${seconds.toFixed(1)} s`);
    } finally {
      rmSync(workDir, { recursive: true, force: true });
    }
    return hash;
  }

  /** How many steps follow this one, each waiting for the one before: the longest chains go first. */
  private chainAfter(name: string): number {
    const later = [...this.needs].filter(([, needs]) => needs.includes(name));
    // In a build where only `list` needs `rock`, `rock` gets 1 and `list` 0, so `rock` is given a
    // thread first.
    return Math.max(0, ...later.map(([other]) => 1 + this.chainAfter(other)));
  }

  private claim(name: string, files: string[]): void {
    for (const file of files) {
      const other = this.makers.get(file);
      if (other) throw new Error(`Both ${other} and ${name} make ${file}`);
      this.makers.set(file, name);
    }
  }

  private removeForgotten(names: string[]): void {
    const kept = new Set(names.map((name) => `${fileName(name)}.json`));
    for (const file of readdirSync(this.stateDir)) {
      if (kept.has(file)) continue;
      const record = JSON.parse(readFileSync(join(this.stateDir, file), 'utf8')) as StepRecord;
      this.removeFiles(record.files);
      rmSync(join(this.stateDir, file));
    }
  }

  /** Files that a step no longer makes, unless another has taken them over. */
  private removeFiles(files: string[]): void {
    for (const file of files) {
      // Another step has claimed this file in the current run, so it stays.
      if (this.makers.has(file)) continue;
      rmSync(join(this.outDir, file), { force: true });
      // Climbs from the file's folder towards the output root, removing folders that have become
      // empty, and stops at the first that still holds something.
      for (let folder = dirname(file); folder !== '.'; folder = dirname(folder)) {
        const path = join(this.outDir, folder);
        if (!existsSync(path)) continue;
        if (readdirSync(path).length > 0) break;
        rmdirSync(path);
      }
    }
  }

  private readRecord(name: string): StepRecord | undefined {
    const file = this.recordFile(name);
    return existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as StepRecord) : undefined;
  }

  private recordFile(name: string): string {
    return join(this.stateDir, `${fileName(name)}.json`);
  }
}

function matches(name: string, wanted: string[]): boolean {
  // 'models/' takes in 'models/floats', while 'models' matches only a step of exactly that name.
  return wanted.some((want) => name === want || (want.endsWith('/') && name.startsWith(want)));
}

function fileName(stepName: string): string {
  // Keeps records and work folders in one flat level: 'views/ruins1' becomes 'views~ruins1'.
  return stepName.replaceAll('/', '~');
}

export function listFiles(folder: string): string[] {
  // Sorted, because the order in which a folder is read is not fixed; empty folders leave no trace
  // in the list.
  return readdirSync(folder, { withFileTypes: true })
    .sort((a, b) => (a.name < b.name ? -1 : 1))
    .flatMap((entry) => (entry.isDirectory() ? listFiles(join(folder, entry.name)) : [join(folder, entry.name)]));
}
