import type { ReceiveKind } from './ReceiveKind';

/** Claims that were paid for by a video or by sharing. */
export class ReceiveData {
  /** By `ReceiveKind`. */
  declare static ReceiveArray: number[];
  /** Spins taken today, of `TurnTableNum` free ones. */
  declare static TurnTableNow: number;
  static readonly TurnTableNum = 5;
  declare static TurnTableTime: number;

  static GetReceive(kind: ReceiveKind): number {
    return ReceiveData.ReceiveArray[kind];
  }

  static AddReceive(kind: ReceiveKind) {
    ReceiveData.ReceiveArray[kind]++;
  }
}
