import type { SpeedCutBuff } from '../../base/SpeedCutBuff';
import { BuffManager } from './BuffManager';

interface Buffed {
  changeMoveSpeedCutValue(delta: number): void;
}

/** What slows a character down; of one kind only the strongest and the longest count. */
export class BuffComponent {
  private buffs: SpeedCutBuff[] = [];

  constructor(private readonly entity: Buffed) {
    BuffManager.Ins.addCmp(this);
  }

  addBuff({ type, Value, ContinueFrame }: SpeedCutBuff) {
    const present = this.buffs.find((buff) => buff.type === type);
    if (!present) {
      this.buffs.push({ type, Value, ContinueFrame });
      this.entity.changeMoveSpeedCutValue(Value);
      return;
    }
    if (present.Value < Value) {
      this.entity.changeMoveSpeedCutValue(Value - present.Value);
      present.Value = Value;
    }
    present.ContinueFrame = Math.max(present.ContinueFrame, ContinueFrame);
  }

  /** One frame. */
  update() {
    for (let i = this.buffs.length - 1; i >= 0; i--) {
      const buff = this.buffs[i];
      if (--buff.ContinueFrame >= 0) continue;
      this.buffs.splice(i, 1);
      this.entity.changeMoveSpeedCutValue(-buff.Value);
    }
  }

  uninit() {
    BuffManager.Ins.removeCmp(this);
    this.buffs = [];
  }
}
