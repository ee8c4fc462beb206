import { Box } from './Box';
import { Button } from './Button';
import type { Control } from './Control';
import type { Touch } from './Touch';

/** A row of buttons, `item0`, `item1` and so on, of which one at most is selected. */
export class Tab extends Box {
  selectHandler: ((index: number) => void) | null = null;
  private selected = -1;
  private gap: number | null = null;
  /** Buttons without a place of their own. */
  private readonly lined = new Set<Control>();

  /** Its buttons, by their number. */
  get items(): Control[] {
    return this.controls
      .filter((child) => /^item\d+$/.test(child.name))
      .sort((a, b) => Number(a.name.slice(4)) - Number(b.name.slice(4)));
  }

  /** -1: none. */
  get selectedIndex(): number {
    return this.selected;
  }
  set selectedIndex(value: number) {
    if (value === this.selected) return;
    this.selected = value;
    this.showSelected();
    this.selectHandler?.(value);
    this.events.event('change');
  }

  /** The gap between buttons that have no place of their own. */
  get space(): number {
    return this.gap ?? 0;
  }
  set space(value: number) {
    this.gap = value;
    this.line();
  }

  override addChildAt<C extends Control>(child: C, index: number): C {
    super.addChildAt(child, index);
    if (!/^item\d+$/.test(child.name)) return child;
    child.events.on('click', this, this.tapped);
    if (child.x === 0 && child.y === 0) this.lined.add(child);
    this.line();
    this.showSelected();
    return child;
  }

  private line() {
    const { items, gap, lined } = this;
    if (gap === null || !items.every((item) => lined.has(item))) return;
    let x = 0;
    for (const item of items) {
      item.x = x;
      x += item.width + gap;
    }
  }

  /** The pictures may come late, and with them the buttons' widths. */
  protected override arrange() {
    this.line();
  }

  private showSelected() {
    this.items.forEach((item, index) => {
      if (item instanceof Button) item.selected = index === this.selected;
    });
  }

  private tapped(touch: Touch) {
    const { currentTarget } = touch;
    if (currentTarget) this.selectedIndex = this.items.indexOf(currentTarget);
  }
}
