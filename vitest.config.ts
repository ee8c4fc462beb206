import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'standins/**/*.test.ts', 'content/**/*.test.ts', 'tests/**/*.test.ts'],
    // Tests that need a server start one of their own; nothing answers here.
    env: { VITE_SERVER_URL: 'http://127.0.0.1:1/', VITE_CHAT_URL: 'ws://127.0.0.1:1' },
    setupFiles: ['tests/setup.ts'],
    // Also on a machine that is busy with others.
    maxWorkers: 4,
    testTimeout: 60_000,
    hookTimeout: 180_000,
    reporters: ['default', './tools/ClosingLine.ts'],
  },
});
