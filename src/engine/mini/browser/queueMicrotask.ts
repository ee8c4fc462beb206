export const queueMicrotask = (task: () => void) => void Promise.resolve().then(task);
