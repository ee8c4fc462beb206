import { BuffType } from './BuffType';

/** Slows a character down. */
export interface SpeedCutBuff {
  type: BuffType.SpeedCutFrame;
  /** The part of the speed that is taken. */
  Value: number;
  /** Frames left. */
  ContinueFrame: number;
}

export const SpeedCutBuff = (Value: number, ContinueFrame: number): SpeedCutBuff => ({
  type: BuffType.SpeedCutFrame,
  Value,
  ContinueFrame,
});
