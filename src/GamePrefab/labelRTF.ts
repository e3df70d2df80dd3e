/*
 * Sets up a rich text from optional settings: `init` applies size, colour and wrapping width, then
 * sets the text and returns the component, so that calls can be chained.
 */
import { NodeBase } from '#common/nodes/NodeBase';
import { RichText } from '#engine/text/RichText';

export interface RichLabelOptions {
  text?: string | undefined;
  /** The font size. */
  fs?: number | undefined;
  color?: number | undefined;
  /** Longer lines are wrapped at this width. */
  width?: number | undefined;
}

/** A text with tags that code creates and places. */
export class labelRTF extends NodeBase {
  static override readonly requires = [RichText];
  static override readonly single = true;

  get label(): RichText {
    return this.getComponent(RichText) as RichText;
  }

  get string(): string {
    return this.label.string;
  }
  set string(text: string) {
    this.label.string = text;
  }

  get fontSize(): number {
    return this.label.fontSize;
  }
  set fontSize(size: number) {
    this.label.fontSize = size;
  }

  init({ text = '', fs, color, width }: RichLabelOptions): this {
    const { label } = this;
    // A size of 0 counts as not given. Otherwise the lines become 2 units higher than the font, so
    // size 20 gives 22.
    if (fs) {
      label.fontSize = fs;
      label.lineHeight = fs + 2;
    }
    // Black is 0, so only `undefined` means that no colour was given.
    if (color !== undefined) this.color = color;
    if (width) label.maxWidth = width;
    return this.text(text);
  }

  text(text: string): this {
    this.string = text;
    return this;
  }
}
