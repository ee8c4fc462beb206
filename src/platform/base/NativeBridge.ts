/** The way to the app around the game. A reply handler may be answered more than once. */
export interface NativeBridge {
  call(method: string, reply?: (answer: unknown) => void): void;
}

/** What an app build puts beside the game before it starts. */
export interface NativeShell {
  /** Names the operating system. */
  readonly system: string;
  bridge(className: string): NativeBridge;
  onBackKey(handler: () => void): void;
}

declare global {
  /** Only on app builds. */
  var nativeShell: NativeShell | undefined;
}

const CLASSES = [
  { system: /ios/i, name: 'JSBridge' },
  { system: /android/i, name: 'demo.JSBridge' },
];

export function openBridge(shell: NativeShell): NativeBridge | undefined {
  const found = CLASSES.find((row) => row.system.test(shell.system));
  return found && shell.bridge(found.name);
}

/** The app answers with a record, or with one as JSON text. */
export function readReply(answer: unknown): Record<string, unknown> {
  try {
    const value: unknown = typeof answer === 'string' ? JSON.parse(answer) : answer;
    return typeof value === 'object' && value !== null ? { ...value } : {};
  } catch {
    console.error('Unreadable answer of the app', answer);
    return {};
  }
}
