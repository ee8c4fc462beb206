import type { ReceiveKind } from './ReceiveKind';

/** Claims that were paid for by a video or by sharing. */
export class ReceiveData {
  /** By `ReceiveKind`. */
  declare static ReceiveArray: number[];
  /** Spins taken today, of `TurnTableNum` free ones. */
  declare static TurnTableNow: number;
  static readonly TurnTableNum = 5;
  /** When the last free spin began, and the seconds from one to the next. */
  declare static TurnTableTime: number;
  static readonly TurnTableInterval = 30;

  static GetReceive(kind: ReceiveKind): number {
    return ReceiveData.ReceiveArray[kind];
  }

  static AddReceive(kind: ReceiveKind) {
    ReceiveData.ReceiveArray[kind]++;
  }
}
