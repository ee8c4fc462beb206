import { Control } from './Control';

/** A plain container. */
export class Box extends Control {
  private isMask = false;

  /** "mask": what it shows is the mask of its parent. */
  get renderType(): string {
    return this.isMask ? 'mask' : '';
  }
  set renderType(value: string) {
    this.isMask = value === 'mask';
    if (this.parent) this.parent.mask = this.isMask ? this : null;
  }

  protected override stageChanged() {
    if (this.isMask && this.parent) this.parent.mask = this;
  }
}
