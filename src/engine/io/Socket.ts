export interface SocketHandlers {
  open?(): void;
  message?(bytes: Uint8Array<ArrayBuffer>): void;
  close?(): void;
  error?(): void;
}

/** A WebSocket that speaks in bytes. */
export class Socket {
  private readonly socket: WebSocket;
  private handlers: SocketHandlers;

  constructor(url: string, handlers: SocketHandlers) {
    this.handlers = handlers;
    this.socket = new WebSocket(url);
    this.socket.binaryType = 'arraybuffer';
    this.socket.onopen = () => this.handlers.open?.();
    this.socket.onclose = () => this.handlers.close?.();
    this.socket.onerror = () => this.handlers.error?.();
    this.socket.onmessage = ({ data }: MessageEvent<unknown>) => {
      if (data instanceof ArrayBuffer) this.handlers.message?.(new Uint8Array(data));
    };
  }

  get isOpen(): boolean {
    return this.socket.readyState === WebSocket.OPEN;
  }

  send(bytes: Uint8Array<ArrayBuffer>) {
    if (this.isOpen) this.socket.send(bytes);
  }

  /** Closes without telling the handlers. */
  close() {
    this.handlers = {};
    this.socket.close();
  }
}
