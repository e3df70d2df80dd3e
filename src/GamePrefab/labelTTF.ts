import { NodeBase } from '#common/nodes/NodeBase';
import type { BitmapFont } from '#engine/text/BitmapFont';
import { Label } from '#engine/text/Label';

export interface LabelOptions {
  text?: string | undefined;
  /** The font size. */
  fs?: number | undefined;
  /** The width of the outline. */
  outline?: number | undefined;
  colorout?: number | undefined;
  color?: number | undefined;
  /** Longer lines are wrapped at this width, and the height follows. */
  width?: number | undefined;
}

/** The width of the outline if only its colour is given. */
const thinOutline = 1;

/** A text that code creates and places. */
export class labelTTF extends NodeBase {
  static override readonly requires = [Label];
  static override readonly single = true;

  get label(): Label {
    return this.getComponent(Label) as Label;
  }

  get font(): BitmapFont | null {
    return this.label.font;
  }
  set font(font: BitmapFont | null) {
    this.label.font = font;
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

  get spacingX(): number {
    return this.label.spacing;
  }
  set spacingX(spacing: number) {
    this.label.spacing = spacing;
  }

  init({ text = '', fs, outline, colorout, color, width }: LabelOptions): this {
    const { label } = this;
    if (fs) {
      label.fontSize = fs;
      label.lineHeight = fs;
    }
    if (colorout !== undefined) {
      label.outlineColor = colorout;
      label.outline ||= thinOutline;
    }
    if (outline) label.outline = outline;
    if (color !== undefined) this.color = color;
    if (width) {
      label.overflow = 'height';
      this.node.width = width;
    }
    return this.text(text);
  }

  text(text: string): this {
    this.string = text;
    return this;
  }
}
