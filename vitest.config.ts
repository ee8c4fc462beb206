import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'standins/**/*.test.ts', 'content/**/*.test.ts', 'tests/**/*.test.ts'],
    setupFiles: ['tests/setup.ts'],
    // Also on a machine that is busy with others.
    maxWorkers: 4,
    testTimeout: 60_000,
    hookTimeout: 180_000,
    reporters: ['default', './tools/ClosingLine.ts'],
  },
});
