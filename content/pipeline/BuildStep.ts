/**
 * One piece of the content build. Folders of sources offer theirs as `steps: BuildStep[]` in their `steps.ts`.
 * Steps run side by side in worker threads, so a heavy family is best split into several.
 */
export interface BuildStep {
  /** Unique over the whole build, like 'models/floats'. */
  name: string;
  /**
   * Files and folders, from the project's root, that the result depends on. A TypeScript module brings along all that
   * it imports, so the module that makes the pictures is mostly enough.
   */
  inputs: string[];
  /** What else the result depends on. */
  text?(): string;
  /** Names of steps that must be done first. 'models/' stands for all steps whose name begins so. */
  needs?: string[];
  /**
   * Writes its files below `outDir`, which is empty and stands for the root of the packs ('subpkg/GameUI/tip.png').
   * What the steps in `needs` made is found below `builtDir`. What only other steps need goes to `../cache/`, seen from
   * both. The same inputs must give the same bytes.
   */
  run(outDir: string, builtDir: string): Promise<void> | void;
}
