import { host } from '../host';

export class WebSocket {
  static readonly OPEN = 1;
  readyState = 0;
  binaryType = 'arraybuffer';
  onopen: (() => void) | undefined;
  onclose: (() => void) | undefined;
  onerror: (() => void) | undefined;
  onmessage: ((event: { data: unknown }) => void) | undefined;
  private readonly task;

  constructor(url: string) {
    this.task = host.connectSocket({ url });
    this.task.onOpen(() => {
      this.readyState = WebSocket.OPEN;
      this.onopen?.();
    });
    this.task.onClose(() => {
      this.readyState = 3;
      this.onclose?.();
    });
    this.task.onError(() => this.onerror?.());
    this.task.onMessage((message) => this.onmessage?.(message));
  }

  send({ buffer, byteOffset, byteLength }: Uint8Array<ArrayBuffer>) {
    this.task.send({ data: buffer.slice(byteOffset, byteOffset + byteLength) });
  }

  close() {
    this.task.close({});
  }
}
