// The worker's way to the page outside, which lends its canvas, fingers, keys and loudspeaker.
const heard = new Map<string, ((report: never) => void)[]>();

export const hears = (name: string) => (handler: (report: never) => void) =>
  void heard.set(name, [...(heard.get(name) ?? []), handler]);

export function raise(name: string, report: unknown) {
  for (const handler of heard.get(name) ?? []) Reflect.apply(handler, undefined, [report]);
}

const { postMessage } = globalThis;
export const tell = (name: string, data?: unknown) => Reflect.apply(postMessage, globalThis, [{ name, data }]);
