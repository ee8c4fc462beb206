import type { Reporter, TestModule } from 'vitest/node';

const statesOf = (module: TestModule) => [...module.children.allTests()].map((test) => test.result().state);

/** Says at the very end how the tests went, in one plain line. */
export default class ClosingLine implements Reporter {
  onTestRunEnd(modules: readonly TestModule[]) {
    const states = modules.flatMap(statesOf);
    const count = (state: string) => states.filter((one) => one === state).length;
    // A file may fail before its first test.
    const broken = modules.filter((module) => module.state() === 'failed' && !statesOf(module).includes('failed'));
    console.log(`${count('passed')} passed, ${count('failed') + broken.length} failed, ${count('skipped')} skipped`);
  }
}
