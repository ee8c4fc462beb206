import { vi } from 'vitest';

/** Waits until a check holds, which takes long on a machine that is busy with others. */
export const soon = (check: () => unknown) => vi.waitFor(check, { timeout: 50_000 });
