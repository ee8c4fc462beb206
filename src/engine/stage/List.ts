import { Clip } from './Clip';
import { Control } from './Control';
import { Scroller } from './Scroller';
import type { Touch } from './Touch';

/** Frames around chosen cells reach this far beyond them, also at the list's edges. */
const FRAME = 3;

/** A grid of equal cells that shows the rows of an array. Only the cells in view exist; scrolling uses them again. */
export class List<Cell extends Control = Control> extends Control {
  /** Makes one more cell; set with the layout. */
  makeCell: (() => Cell) | null = null;

  private rows: readonly unknown[] = [];
  private render: ((cell: Cell, index: number) => void) | null = null;
  private select: ((index: number) => void) | null = null;
  private click: ((index: number, touch: Touch) => void) | null = null;
  private selected = -1;
  private columnCount = 0;
  private rowCount = 0;
  private gapX = 0;
  private gapY = 0;
  /** Cells by their slot; a row of the array is always shown by the same one while it is in view. */
  private readonly pool: Cell[] = [];
  private readonly shownRows: number[] = [];
  private readonly scroller = new Scroller(
    this,
    () => this.contentLength - this.viewLength,
    () => this.scrolled(),
  );
  private readonly clip = Object.assign(new Clip(), { margin: FRAME });
  private isClipping = false;
  private isFilling = false;
  private firstLine = 0;

  /** The list's data, used as it is: after a change to it, call `refresh`. Rows may be null. */
  get array(): readonly unknown[] {
    return this.rows;
  }
  set array(value: readonly unknown[] | null) {
    this.rows = value ?? [];
    if (this.selected >= this.rows.length) this.selected = -1;
    this.invalidate();
    this.refresh();
  }

  get length(): number {
    return this.rows.length;
  }

  /** Fills a cell for a row of the array. */
  get renderHandler(): ((cell: Cell, index: number) => void) | null {
    return this.render;
  }
  set renderHandler(value: ((cell: Cell, index: number) => void) | null) {
    this.render = value;
    this.refresh();
  }

  /** Hears of every tap on a cell, with the row that it shows; also of one on the selected cell. */
  get clickHandler(): ((index: number, touch: Touch) => void) | null {
    return this.click;
  }
  set clickHandler(value: ((index: number, touch: Touch) => void) | null) {
    this.click = value;
    for (const cell of this.pool) this.listenTo(cell);
  }

  /** Hears of every newly selected row; -1 when none is. Taps select only where somebody hears of it. */
  get selectHandler(): ((index: number) => void) | null {
    return this.select;
  }
  set selectHandler(value: ((index: number) => void) | null) {
    this.select = value;
    for (const cell of this.pool) this.listenTo(cell);
  }

  get selectedIndex(): number {
    return this.selected;
  }
  set selectedIndex(value: number) {
    if (value === this.selected) return;
    this.selected = value;
    this.refresh();
    this.select?.(value);
    this.events.event('change');
  }

  /** Columns shown; 0 for as many as fit. */
  get repeatX(): number {
    return this.columnCount;
  }
  set repeatX(value: number) {
    this.columnCount = value;
    this.reform();
  }

  /** Rows shown; 0 for as many as fit. */
  get repeatY(): number {
    return this.rowCount;
  }
  set repeatY(value: number) {
    this.rowCount = value;
    this.reform();
  }

  get spaceX(): number {
    return this.gapX;
  }
  set spaceX(value: number) {
    this.gapX = value;
    this.reform();
  }

  get spaceY(): number {
    return this.gapY;
  }
  set spaceY(value: number) {
    this.gapY = value;
    this.reform();
  }

  /** Scrolls sideways and fills column by column. */
  get horizontal(): boolean {
    return this.scroller.horizontal;
  }
  set horizontal(value: boolean) {
    this.scroller.horizontal = value;
    this.reform();
  }

  get touchScroll(): boolean {
    return this.scroller.enabled;
  }
  set touchScroll(value: boolean) {
    this.scroller.enabled = value;
  }

  get elasticEnabled(): boolean {
    return this.scroller.elastic;
  }
  set elasticEnabled(value: boolean) {
    this.scroller.elastic = value;
  }

  get scrollPosition(): number {
    return this.scroller.position;
  }
  set scrollPosition(value: number) {
    this.scroller.halt();
    this.scroller.position = value;
  }

  /** The largest scroll position. */
  get scrollMax(): number {
    return this.scroller.max;
  }

  scrollTo(index: number) {
    this.scrollPosition = this.positionOf(index);
  }

  /** The cells in view, in the array's order. */
  get cells(): Cell[] {
    return this.pool
      .map((cell, slot) => ({ cell, row: this.shownRows[slot] }))
      .filter(({ row }) => row >= 0)
      .sort((a, b) => a.row - b.row)
      .map(({ cell }) => cell);
  }

  /** The cell that shows a row of the array, while it is in view. */
  getCell(index: number): Cell | undefined {
    return this.pool[this.shownRows.indexOf(index)];
  }

  /** The row shown by the cell that holds this control, for listeners of a cell's parts; -1 for none. */
  rowOf(control: Control | null): number {
    let inCell = control;
    while (inCell && inCell.parent !== this) inCell = inCell.parent;
    const cells: readonly Control[] = this.pool;
    return inCell ? (this.shownRows[cells.indexOf(inCell)] ?? -1) : -1;
  }

  /** Fills all cells in view again. */
  refresh() {
    if (this.isFilling || this.destroyed) return;
    this.isFilling = true;
    try {
      this.fill();
    } finally {
      this.isFilling = false;
    }
  }

  override destroy() {
    if (!this.destroyed) this.scroller.destroy();
    super.destroy();
  }

  override get clips(): boolean {
    return this.isClipping;
  }

  protected override measureWidth(): number {
    const columns = this.horizontal ? this.columnCount || this.lineCount : this.perLine;
    return Math.max(0, columns * this.pitchX - this.gapX);
  }

  protected override measureHeight(): number {
    const rows = this.horizontal ? this.perLine : this.rowCount || this.lineCount;
    return Math.max(0, rows * this.pitchY - this.gapY);
  }

  protected override arrange() {
    if (this.clip.width !== this.width || this.clip.height !== this.height) this.refresh();
  }

  private get sample(): Cell | undefined {
    if (this.pool.length === 0) this.addCell();
    return this.pool[0];
  }

  private get pitchX(): number {
    return (this.sample?.width ?? 0) + this.gapX;
  }

  private get pitchY(): number {
    return (this.sample?.height ?? 0) + this.gapY;
  }

  /** Cells side by side across the direction of scrolling. */
  private get perLine(): number {
    const given = this.horizontal ? this.rowCount : this.columnCount;
    if (given > 0) return given;
    const room = this.horizontal ? this.givenHeight : this.givenWidth;
    const pitch = this.horizontal ? this.pitchY : this.pitchX;
    const gap = this.horizontal ? this.gapY : this.gapX;
    return room === null || pitch <= 0 ? 1 : Math.max(1, Math.floor((room + gap) / pitch));
  }

  private get lineCount(): number {
    return Math.ceil(this.rows.length / this.perLine);
  }

  private get linePitch(): number {
    return this.horizontal ? this.pitchX : this.pitchY;
  }

  private get lineGap(): number {
    return this.horizontal ? this.gapX : this.gapY;
  }

  private get contentLength(): number {
    return this.lineCount * this.linePitch - this.lineGap;
  }

  private get viewLength(): number {
    return this.horizontal ? this.width : this.height;
  }

  private positionOf(index: number): number {
    return Math.max(0, Math.min(Math.floor(index / this.perLine) * this.linePitch, this.scroller.max));
  }

  private reform() {
    this.invalidate();
    this.refresh();
  }

  private scrolled() {
    const { position } = this.scroller;
    if (this.horizontal) this.shiftContent(-position, 0);
    else this.shiftContent(0, -position);
    const first = this.firstLineAt(position);
    if (first !== this.firstLine) this.refresh();
  }

  private firstLineAt(position: number): number {
    return Math.max(0, Math.floor(position / Math.max(1, this.linePitch)));
  }

  private fill() {
    const { perLine, linePitch, lineCount, horizontal, viewLength } = this;
    this.clip.width = this.width;
    this.clip.height = this.height;
    if (!this.sample || linePitch <= 0) return;
    const { max } = this.scroller;
    this.scroller.listening = max > 0;
    this.scroller.fit();
    this.clipWhen(max > 0);
    this.firstLine = this.firstLineAt(this.scroller.position);
    // One line more than fits, for the two that are cut while scrolling.
    const linesInView = Math.min(lineCount, Math.ceil((viewLength + this.lineGap) / linePitch) + (max > 0 ? 1 : 0));
    const slots = Math.max(1, linesInView * perLine);
    while (this.pool.length < slots) this.addCell();
    const firstRow = this.firstLine * perLine;
    this.shownRows.fill(-1);
    for (let row = firstRow; row < Math.min(firstRow + slots, this.rows.length); row++) {
      const slot = row % slots;
      const cell = this.pool[slot];
      this.shownRows[slot] = row;
      const line = Math.floor(row / perLine);
      const place = row % perLine;
      cell.x = (horizontal ? line : place) * this.pitchX + cell.pivotX;
      cell.y = (horizontal ? place : line) * this.pitchY + cell.pivotY;
      cell.visible = true;
    }
    this.pool.forEach((cell, slot) => {
      if (this.shownRows[slot] < 0) cell.visible = false;
    });
    if (!this.render) return;
    for (let row = firstRow; row < Math.min(firstRow + slots, this.rows.length); row++) {
      this.render(this.pool[row % slots], row);
      if (this.destroyed) return;
    }
  }

  private addCell() {
    const cell = this.makeCell?.();
    if (!cell) return;
    cell.visible = false;
    this.pool.push(cell);
    this.shownRows.push(-1);
    this.addChild(cell);
    this.listenTo(cell);
  }

  private listenTo(cell: Cell) {
    if (this.select || this.click) cell.events.on('click', this, this.tapped);
  }

  private tapped(touch: Touch) {
    const row = this.rowOf(touch.currentTarget);
    if (row < 0) return;
    if (this.select) this.selectedIndex = row;
    this.click?.(row, touch);
  }

  private clipWhen(needed: boolean) {
    if (needed === this.isClipping) return;
    this.isClipping = needed;
    if (needed) this.addEffect(this.clip);
    else this.removeEffect(this.clip);
  }
}
