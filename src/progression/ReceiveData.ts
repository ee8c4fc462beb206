import type { ReceiveKind } from './ReceiveKind';

/** Claims that were paid for by a video or by sharing. */
export class ReceiveData {
  /** By `ReceiveKind`. */
  declare static ReceiveArray: number[];
  declare static TurnTableNow: number;
  declare static TurnTableTime: number;

  static GetReceive(kind: ReceiveKind): number {
    return ReceiveData.ReceiveArray[kind];
  }

  static AddReceive(kind: ReceiveKind) {
    ReceiveData.ReceiveArray[kind]++;
  }
}
