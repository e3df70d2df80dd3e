import type { Corners } from '../draw/corners';
import type { Mesh, Pen } from '../draw/Pen';
import type { BitmapFont } from './BitmapFont';
import { systemFont, type TextView, viewOf } from './canvas';
import { alignment, layoutText, type TextLayout } from './layoutText';
import { type Fit, shrinkToFit } from './shrink';
import { TextDrawable } from './TextDrawable';
import { TextPicture } from './TextPicture';

/**
 * What happens when the text and its node differ in size.
 * none: the node takes the text's size.
 * clamp: the node keeps its size, and the text is cut off at its edges.
 * shrink: the font shrinks until the text fits.
 * height: the node keeps its width, the text is wrapped, and the node's height follows.
 */
export type Overflow = 'none' | 'clamp' | 'shrink' | 'height';

/** Measures each digit as a 0, the widest one, so that the font size doesn't change while a number counts. */
const widest = (text: string) => text.replace(/\d/g, '0');

/** A text in a single style. Its colour is the node's. */
export class Label extends TextDrawable {
  private mode: Overflow = 'none';
  private wraps = false;
  private evens = false;
  private shades: Corners | null = null;
  private vertical: 'top' | 'center' | 'bottom' = 'center';
  private bitmap: BitmapFont | null = null;
  private layout: TextLayout = { pieces: [], width: 0, height: 0, broken: false };
  private view: TextView = { left: 0, top: 0, width: 0, height: 0 };
  /** The size that other code has given to the node. The label needs it again when `overflow` is no longer 'none'. */
  private given = { width: 0, height: 0 };
  /** The size that the label has given to the node. */
  private fitted = { width: 0, height: 0 };
  #cached = { layout: null as TextLayout | null, left: 0, top: 0, corners: null as Corners | null, meshes: [] as Mesh[] };
  readonly #picture = new TextPicture();
  /** The last result of shrinking the text, and everything that it depended on. */
  #fit = { of: [] as unknown[], found: { size: 0 } as Fit };
  #listening = false;

  get overflow(): Overflow {
    return this.mode;
  }
  set overflow(value: Overflow) {
    if (value === this.mode) return;
    this.mode = value;
    this.arrange();
  }

  /** For 'clamp' and 'shrink': whether long lines are wrapped. */
  get wrap(): boolean {
    return this.wraps;
  }
  set wrap(value: boolean) {
    if (value === this.wraps) return;
    this.wraps = value;
    this.arrange();
  }

  /**
   * Whether wrapped lines have about the same length, as centred lines always do. Good for headings, but not for text that grows while the
   * player types.
   */
  get even(): boolean {
    return this.evens;
  }
  set even(value: boolean) {
    if (value === this.evens) return;
    this.evens = value;
    this.arrange();
  }

  get valign(): 'top' | 'center' | 'bottom' {
    return this.vertical;
  }
  set valign(value: 'top' | 'center' | 'bottom') {
    if (value === this.vertical) return;
    this.vertical = value;
    this.arrange();
  }

  /** Null means the system's font. If the font is set after the text, the text changes its look and size. */
  get font(): BitmapFont | null {
    return this.bitmap;
  }
  set font(value: BitmapFont | null) {
    if (value === this.bitmap) return;
    this.bitmap = value;
    if (value) this.#picture.dispose();
    this.#cached.meshes = [];
    this.arrange();
  }

  /** One colour for each corner of the text, used instead of the node's colour. */
  get corners(): Corners | null {
    return this.shades;
  }
  set corners(value: Corners | null) {
    this.shades = value;
    this.alter();
  }

  /** The width of the text at its full font size, even if the node has less room for it. */
  get fullWidth(): number {
    const { string, style, bitmap } = this;
    const rules = { maxWidth: Number.POSITIVE_INFINITY, lineHeight: 1, align: this.align };
    return layoutText([{ text: widest(string), style }], rules, bitmap ?? systemFont).width + style.outline * 2;
  }

  draw(pen: Pen): void {
    const { node, layout, view, corners, bitmap } = this;
    if (layout.pieces.length === 0 || view.width <= 0 || view.height <= 0) return;
    const left = (node.width - layout.width) * alignment[this.align] - node.anchorX * node.width;
    const top = (1 - node.anchorY) * node.height - (node.height - layout.height) * alignment[this.vertical];
    if (!bitmap) {
      this.#picture.draw(pen, node, layout, view, left, top, corners, this.grey);
      return;
    }
    const cached = this.#cached;
    if (cached.layout !== layout || cached.left !== left || cached.top !== top || cached.corners !== corners) {
      this.#cached = { layout, left, top, corners, meshes: bitmap.meshes(layout, view, left, top, corners, cached.meshes) };
    }
    for (const mesh of this.#cached.meshes) pen.mesh(mesh, node.world, corners ? 0xffffff : node.color, 'normal', this.grey);
  }

  override onDestroy(): void {
    this.#picture.dispose();
  }

  protected arrange(): void {
    const { node, mode, style } = this;
    if (!node) return;
    this.alter();
    this.listen();
    const { width, height } = this.given;
    const room = Math.max(1, width - style.outline * 2);
    const wraps = width > 0 && (mode === 'height' || (this.wraps && mode !== 'none'));
    const rules = {
      maxWidth: wraps ? room : Number.POSITIVE_INFINITY,
      lineHeight: this.lineHeight > 0 ? this.lineHeight / style.size : (this.bitmap?.lineHeight ?? 1.25),
      align: this.align,
      even: this.evens,
    };
    const lay = ({ size, letters }: Fit, whole = this.string) => {
      const text = letters === undefined ? whole : `${[...whole].slice(0, letters).join('')}…`;
      const part = size / style.size;
      const scaled = { ...style, size, spacing: style.spacing * part, outline: style.outline * part, shadow: style.shadow * part };
      return layoutText([{ text, style: scaled }], rules, this.bitmap ?? systemFont);
    };
    const shrinks = mode === 'shrink' && width > 0 && height > 0;
    if (shrinks) {
      const text = widest(this.string);
      const of = [text, style, room, height, wraps, rules.lineHeight, this.bitmap];
      if (of.some((value, i) => value !== this.#fit.of[i])) {
        const found = shrinkToFit((size, letters) => lay({ size, letters }, text), style.size, room, height, text);
        this.#fit = { of, found };
      }
    }
    const layout = lay(shrinks ? this.#fit.found : style);
    this.layout = layout;
    this.fitted = {
      width: mode === 'none' ? layout.width : width,
      height: mode === 'none' || mode === 'height' ? layout.height : height,
    };
    this.view = viewOf(layout);
    if (mode === 'clamp') this.view = this.cut(this.view);
    node.setSize(this.fitted.width, this.fitted.height);
  }

  /**
   * Returns the part of the view that lies in the node's area. At the top and bottom, letters such as "g" may reach slightly over the
   * edges.
   */
  private cut({ left, top, width, height }: TextView): TextView {
    const { given, layout, style } = this;
    const edge = (layout.width - given.width) * alignment[this.align] - style.outline;
    const ceiling = (layout.height - given.height) * alignment[this.vertical] + top;
    const x = Math.max(left, edge);
    const y = Math.max(top, ceiling);
    return {
      left: x,
      top: y,
      width: Math.min(left + width, edge + given.width + style.outline * 2) - x,
      height: Math.min(top + height, ceiling + given.height - top * 2) - y,
    };
  }

  private listen(): void {
    if (this.#listening) return;
    this.#listening = true;
    const { node, fitted } = this;
    // A copy of a label still has the size that the original got from its text. Only a different size was set by other code.
    if (node.width !== fitted.width || node.height !== fitted.height) this.given = { width: node.width, height: node.height };
    node.events.on('area', () => {
      const { width, height } = node;
      if (!this.isValid || (width === this.fitted.width && height === this.fitted.height)) return;
      this.given = { width, height };
      if (this.mode !== 'none') this.arrange();
    });
  }
}
