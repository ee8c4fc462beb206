/** Claims that were paid for by a video. */
export class ReceiveData {
  /** One count for each kind of claim. */
  declare static ReceiveArray: number[];
  declare static TurnTableNow: number;
  declare static TurnTableTime: number;
}
