// A thread doesn't inherit the TypeScript loader on every Node version.
import { register } from 'tsx/esm/api';

register();
await import('./stepWorker.ts');
