import { Drawable } from '../draw/Drawable';
import type { TextAlign } from './layoutText';
import type { TextStyle } from './TextStyle';

/** What labels and rich texts have in common. The node's size is right as soon as a property was set. */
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
    // What a server sends as a text is sometimes a number, or missing.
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

  /** From line to line; 0 is a quarter more than the font size, or what a bitmap font wants. */
  get lineHeight(): number {
    return this.line;
  }
  set lineHeight(value: number) {
    if (value === this.line) return;
    this.line = value;
    this.arrange();
  }

  /** Room between letters. */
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

  /** Width of the line around the letters; 0 is none. */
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

  /** How far a shadow falls below the letters; 0 is none. */
  get shadow(): number {
    return this.style.shadow;
  }
  set shadow(shadow: number) {
    this.change({ shadow });
  }

  /** Of the lines among each other, and of the text in a node of another width. */
  get align(): TextAlign {
    return this.side;
  }
  set align(value: TextAlign) {
    if (value === this.side) return;
    this.side = value;
    this.arrange();
  }

  /** Colourless, as on a button that can't be used. */
  get grey(): boolean {
    return this.pale;
  }
  set grey(value: boolean) {
    this.pale = value;
    this.alter();
  }

  /** A text may have been set before the component had its node. */
  override onLoad(): void {
    this.arrange();
  }

  /** Lays the text out and tells the node its size. */
  protected abstract arrange(): void;

  private change(values: Partial<TextStyle>): void {
    const next = { ...this.style, ...values };
    if ((Object.keys(values) as (keyof TextStyle)[]).every((key) => next[key] === this.style[key])) return;
    this.style = next;
    this.arrange();
  }
}
