/*
 * Lays out tagged text as pieces of letters and pictures, and draws them in the node's space. A
 * change of text, style, width limit or picture lookup runs `arrange`, which parses and lays out
 * everything again and resizes the node. `draw` only reads the stored layout and view.
 */
import { between, type Pen } from '../draw/Pen';
import { systemFont, viewOf } from './canvas';
import { layoutText, type TextLayout } from './layoutText';
import { type PictureLookup, parseRichText, type RichRun } from './parseRichText';
import { TextDrawable } from './TextDrawable';
import { TextPicture } from './TextPicture';

/**
 * A text with tags: <color=#rrggbb>, <outline color=#rrggbb width=2>, <size=24>, <b>, <i>, <u>, <br/> and <img src='name' width=20
 * height=20 />. The node takes the text's size.
 */
export class RichText extends TextDrawable {
  private widest = 0;
  private lookup: PictureLookup = () => null;
  private layout: TextLayout<RichRun> = { pieces: [], width: 0, height: 0, broken: false };
  /**
   * Has to stay below `layout`, because fields are initialised in order and this one reads it.
   */
  private view = viewOf(this.layout);
  readonly #picture = new TextPicture();

  /** Longer lines are wrapped; 0 means no limit. */
  get maxWidth(): number {
    return this.widest;
  }
  set maxWidth(value: number) {
    if (value === this.widest) return;
    this.widest = value;
    this.arrange();
  }

  /** Finds the pictures for <img>. When more pictures have been loaded, set it again, even to the same function. */
  get pictures(): PictureLookup {
    return this.lookup;
  }
  set pictures(value: PictureLookup) {
    this.lookup = value;
    this.arrange();
  }

  draw(pen: Pen): void {
    const { node, layout, view, left, top } = this;
    // Letters share one painted picture, and the quads of the images follow on top. Without any
    // letters, nothing needs painting.
    if (layout.pieces.some((piece) => !piece.run.picture)) {
      this.#picture.draw(pen, node, layout, view, left, top, null, this.grey);
    }
    for (const { run, x, y } of layout.pieces) {
      if (!run.picture) continue;
      const { frame, width, height } = run.picture;
      const scaleX = width / frame.fullWidth;
      const scaleY = height / frame.fullHeight;
      const x0 = left + x + frame.left * scaleX;
      // Layout y grows downwards and gives the image's lower edge, while node y grows upwards.
      // With top 12.5, y 22.5, height 20 and 5 hidden above, the visible part ends at 5.
      const y1 = top - y + height - frame.top * scaleY;
      const edges = between(x0, y1 - frame.height * scaleY, x0 + frame.width * scaleX, y1);
      pen.quad(frame, edges, node.world, 0xffffff, 'normal', this.grey);
    }
  }

  override onDestroy(): void {
    this.#picture.dispose();
  }

  override copied(original: this): void {
    this.lookup = original.lookup;
  }

  protected arrange(): void {
    // Properties can be set before there is a node; `onLoad` then makes up for the skipped layout.
    if (!this.node) return;
    this.alter();
    const { style } = this;
    // The parser gets this as a distance, but `layoutText` as a multiple of the font size: 25 and
    // 1.25 for size 20.
    const lineHeight = this.lineHeight || style.size * 1.25;
    this.layout = layoutText(
      parseRichText(this.string, style, lineHeight, this.lookup),
      { maxWidth: this.widest || Number.POSITIVE_INFINITY, lineHeight: lineHeight / style.size, align: this.align },
      systemFont,
    );
    this.view = viewOf(this.layout);
    this.node.setSize(this.layout.width, this.layout.height);
  }

  private get left(): number {
    return -this.node.anchorX * this.node.width;
  }

  private get top(): number {
    return (1 - this.node.anchorY) * this.node.height;
  }
}
