import type { DeathType } from '../base/DeathType';
import type { Control } from '../engine';

/** What a level asks of the screen that is laid over it. */
export interface LevelHud {
  readonly destroyed: boolean;
  onEnter(): void;
  onLeave(): void;
  onUpdate(): void;

  /** Drags here turn the view, taps and long presses act. */
  readonly turnArea: Control;
  /** The stick: where it takes a finger, its ring and its knob. */
  readonly joyArea: Control;
  readonly imgJoystickBackground: Control;
  readonly imgJoystickBar: Control;
  getChildIndex(child: Control): number;
  setChildIndex(child: Control, index: number): void;

  /** The crosshair. */
  readonly aimImg?: Control;
  /** A grab tool is in hand. */
  isBiuBiu: boolean;
  readonly useBtn: Control;
  SetAttackBtnV(visible: boolean): void;
  SetAttackIcon(code: number): void;
  RefreshItem(): void;

  /** The ring of a long press at a point of the stage; `refused` shows that nothing can be done there. */
  ShowProgress(x: number, y: number, refused?: boolean, plain?: boolean, toolType?: number | null): void;
  RealTimeProgress(percent: number): void;
  HideProgress(): void;

  // The survival HUD alone has these.
  ShowWhite?(): void;
  ShowRebornUI?(cause: DeathType): void;
  ShowHungerWarningUI?(kind: 0 | 1): void;
  AttackBtnUp?(which: number): void;
  /** Its buttons do nothing any more. */
  clickClose?(): void;
  /** Takes in hand what lies in a cell of the hot bar, from 0. */
  SetItemIndex?(index: number): void;
}
