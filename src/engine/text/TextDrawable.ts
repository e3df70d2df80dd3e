import { Drawable } from '../draw/Drawable';
import type { TextAlign } from './layoutText';
import type { TextStyle } from './TextStyle';

/** The base of `Label` and `RichText`. Setting a property updates the node's size at once. */
export abstract class TextDrawable extends Drawable {
  protected style: TextStyle = {
    size: 20,
    bold: true,
    italic: false,
    underline: false,
    spacing: 0,
    color: null,
    outline: 0,
    outlineColor: 0,
    shadow: 0,
  };
  private text = '';
  private line = 0;
  private side: TextAlign = 'left';
  private pale = false;

  get string(): string {
    return this.text;
  }
  set string(value: string) {
    // Servers sometimes send a number or nothing instead of a text.
    const text = String(value ?? '');
    if (text === this.text) return;
    this.text = text;
    this.arrange();
  }

  get fontSize(): number {
    return this.style.size;
  }
  set fontSize(size: number) {
    this.change({ size: Math.max(1, size) });
  }

  /** The distance from line to line. 0 means 1.25 times the font size, or the bitmap font's own line height. */
  get lineHeight(): number {
    return this.line;
  }
  set lineHeight(value: number) {
    if (value === this.line) return;
    this.line = value;
    this.arrange();
  }

  /** Additional space between letters. */
  get spacing(): number {
    return this.style.spacing;
  }
  set spacing(spacing: number) {
    this.change({ spacing });
  }

  get bold(): boolean {
    return this.style.bold;
  }
  set bold(bold: boolean) {
    this.change({ bold });
  }

  /** The width of the outline around the letters; 0 means none. */
  get outline(): number {
    return this.style.outline;
  }
  set outline(outline: number) {
    this.change({ outline });
  }

  get outlineColor(): number {
    return this.style.outlineColor;
  }
  set outlineColor(outlineColor: number) {
    this.change({ outlineColor });
  }

  /** How far the shadow lies below the letters; 0 means none. */
  get shadow(): number {
    return this.style.shadow;
  }
  set shadow(shadow: number) {
    this.change({ shadow });
  }

  /** Aligns lines of different lengths with each other, and the text in a node that is wider or narrower. */
  get align(): TextAlign {
    return this.side;
  }
  set align(value: TextAlign) {
    if (value === this.side) return;
    this.side = value;
    this.arrange();
  }

  /** Whether the text is drawn without colour, as on a button that can't be used. */
  get grey(): boolean {
    return this.pale;
  }
  set grey(value: boolean) {
    this.pale = value;
    this.alter();
  }

  /** The text may have been set before the component was added to its node. */
  override onLoad(): void {
    this.arrange();
  }

  /** Lays out the text and sets the node's size. */
  protected abstract arrange(): void;

  private change(values: Partial<TextStyle>): void {
    const next = { ...this.style, ...values };
    if ((Object.keys(values) as (keyof TextStyle)[]).every((key) => next[key] === this.style[key])) return;
    this.style = next;
    this.arrange();
  }
}
