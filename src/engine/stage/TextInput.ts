import { timer } from '../time';
import { Image } from './Image';
import { keyboard } from './keyboard';
import { Label } from './Label';
import { stage } from './Stage';
import type { Touch } from './Touch';
import { canvasFont, measureText } from './textMeasure';

const BLINK = 500;

/** A text the player types, on a picture if it has a skin. */
export class TextInput extends Image {
  /** 0: as many as one likes. */
  maxChars = 0;
  private typed = '';
  private hint = '';
  private textColor = '#000000';
  private hintColor = '#a9a9a9';
  private isFocused = false;
  private cursor = 0;
  private cursorShown = false;
  private readonly line = this.addChildAt(new Label(), 0);

  constructor(skin = '') {
    super(skin);
    Object.assign(this.line, { left: 0, right: 0, top: 0, bottom: 0, valign: 'middle', overflow: 'hidden' });
    this.events.on('click', this, this.focus);
  }

  get text(): string {
    return this.typed;
  }
  set text(value: string) {
    this.typed = this.maxChars > 0 ? value.slice(0, this.maxChars) : value;
    this.cursor = this.typed.length;
    this.show();
  }

  /** Shown while there is no text. */
  get prompt(): string {
    return this.hint;
  }
  set prompt(value: string) {
    this.hint = value;
    this.show();
  }

  get promptColor(): string {
    return this.hintColor;
  }
  set promptColor(value: string) {
    this.hintColor = value;
    this.show();
  }

  get color(): string {
    return this.textColor;
  }
  set color(value: string) {
    this.textColor = value;
    this.show();
  }

  get font(): string {
    return this.line.font;
  }
  set font(value: string) {
    this.line.font = value;
  }

  get fontSize(): number {
    return this.line.fontSize;
  }
  set fontSize(value: number) {
    this.line.fontSize = value;
  }

  get bold(): boolean {
    return this.line.bold;
  }
  set bold(value: boolean) {
    this.line.bold = value;
  }

  get align(): string {
    return this.line.align;
  }
  set align(value: string) {
    this.line.align = value;
  }

  get valign(): string {
    return this.line.valign;
  }
  set valign(value: string) {
    this.line.valign = value;
  }

  get padding(): string {
    return this.line.padding;
  }
  set padding(value: string) {
    this.line.padding = value;
  }

  get hasFocus(): boolean {
    return this.isFocused;
  }

  /** Opens the device's keyboard. */
  focus() {
    if (this.isFocused) return;
    const corner = stage.toScreen(this.toStagePoint({ x: 0, y: 0 }));
    const end = stage.toScreen(this.toStagePoint({ x: this.width, y: this.height }));
    keyboard.device.open({
      text: this.typed,
      maxChars: this.maxChars,
      x: Math.min(corner.x, end.x),
      y: Math.min(corner.y, end.y),
      width: Math.abs(end.x - corner.x),
      height: Math.abs(end.y - corner.y),
      changed: (text, cursor) => {
        if (this.destroyed) return;
        const isNew = text !== this.typed;
        this.text = text;
        this.cursor = cursor;
        this.showCursor(true);
        if (isNew) this.events.event('change');
      },
      entered: () => this.events.event('enter'),
      closed: () => this.lost(),
    });
    this.isFocused = true;
    this.showCursor(true);
    timer.every(BLINK, this, this.blink);
    stage.events.on('down', this, this.pressed);
    this.events.event('focus');
  }

  /** Closes the keyboard. */
  blur() {
    if (this.isFocused) keyboard.device.close();
  }

  override destroy() {
    if (!this.destroyed) this.blur();
    super.destroy();
  }

  protected override measureHeight(): number {
    return this.picture.naturalHeight || this.line.textHeight;
  }

  /** A press elsewhere ends the typing. */
  private pressed(touch: Touch) {
    if (touch.target !== this) this.blur();
  }

  private lost() {
    this.isFocused = false;
    stage.events.off('down', this, this.pressed);
    if (this.destroyed) return;
    timer.clear(this, this.blink);
    this.showCursor(false);
    this.events.event('blur');
  }

  private show() {
    this.line.text = this.typed || this.hint;
    this.line.color = this.typed ? this.textColor : this.hintColor;
  }

  private blink() {
    this.showCursor(!this.cursorShown);
  }

  private showCursor(shown: boolean) {
    this.cursorShown = shown;
    const { graphics, line } = this;
    graphics.clear();
    if (!shown) return;
    const font = canvasFont(line.font, line.fontSize, line.bold);
    const [top = 0, right = 0, bottom = 0, left = 0] = line.padding.split(',').map(Number);
    const room = this.width - left - right - (this.typed ? line.textWidth : 0);
    const slack = line.align === 'center' ? room / 2 : line.align === 'right' ? room : 0;
    const x = left + slack + measureText(this.typed.slice(0, this.cursor), font);
    const height = line.fontSize * 1.1;
    const free = this.height - top - bottom - height;
    const y = top + (line.valign === 'top' ? 0 : line.valign === 'bottom' ? free : free / 2);
    graphics.rect(Math.min(x, this.width - right), y, 2, height, this.textColor);
  }
}
