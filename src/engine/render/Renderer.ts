import { Matrix, Ticker, WebGLRenderer } from 'pixi.js';
import type { Drawable } from '../draw/Drawable';
import type { Node } from '../Node';
import { Altered } from '../Place';
import { reportOnce } from '../report';
import { designHeight, type Scene } from '../Stage';
import { Card } from './Card';
import { ClipPen } from './ClipPen';
import { ListPen } from './ListPen';
import { Painter } from './Painter';

/** The renderer binds no more than these anew when the graphics card was lost and is back. */
const mostTextures = 16;

/** Masks undo themselves, so nothing else needs clearing. */
const colorOnly = WebGL2RenderingContext.COLOR_BUFFER_BIT;

/**
 * Draws the running scene on a canvas. It walks our own tree every frame, from back to front, and lets everything shown
 * write itself with the pen; the renderer's own scene is not used, so nothing is kept twice.
 */
export class Renderer {
  private readonly card: Card;
  private readonly pen: ListPen;
  private readonly clips: ClipPen;
  private readonly painter: Painter;
  /** From the scene's units, y up, to the page's, y down. */
  private readonly toPage = new Matrix();
  private resized = true;
  private nextSweep = 0;

  private constructor(private readonly pixi: WebGLRenderer) {
    const textures = Math.min(mostTextures, pixi.limits.maxBatchableTextures);
    this.card = new Card(pixi, () => this.pen.forget());
    this.pen = new ListPen(this.card, textures);
    this.clips = new ClipPen(pixi, this.pen);
    this.painter = new Painter(pixi, textures);
  }

  static async create(canvas: HTMLCanvasElement): Promise<Renderer> {
    const pixi = new WebGLRenderer();
    await pixi.init({
      canvas,
      background: 0x072a56,
      antialias: false,
      autoDensity: false,
      skipExtensionImports: true,
      gcActive: false,
      powerPreference: 'high-performance',
    });
    // The game has its own frame loop, and `sweep` does what the renderer's would be for.
    Ticker.system.autoStart = false;
    Ticker.system.stop();
    return new Renderer(pixi);
  }

  /** Size of the canvas in page units, and its real pixels for each of them. */
  resize(width: number, height: number, pixelRatio: number): void {
    this.pixi.resize(width, height, pixelRatio);
    this.resized = true;
    this.pen.forget();
    const scale = height / designHeight;
    this.toPage.set(scale, 0, 0, -scale, 0, height);
    this.clips.scale = scale * pixelRatio;
  }

  render(scene: Scene | null): void {
    const { pixi, pen, card } = this;
    const now = performance.now();
    card.second = Math.floor(now / 1000);
    // Textures that were not drawn for a while leave the graphics card. What is repeated doesn't say that it still needs them.
    const sweeps = now >= this.nextSweep;
    if (sweeps) pen.forget();
    const anew = !pen.begin();
    if (scene?.awake) this.walk(scene, 1, anew, 0, 0);
    else pen.forget();
    pen.close();
    pixi.renderTarget.bind({ target: pixi.view.renderTarget, clear: colorOnly, clearColor: pixi.background.colorRgba });
    if (this.resized) pixi.globalUniforms.start({ worldTransformMatrix: this.toPage, worldColor: 0xffffffff });
    this.resized = false;
    this.painter.paint(pen.commands, pen.floats, pen.length, pen.indices);
    if (!sweeps) return;
    this.nextSweep = now + 10_000;
    card.sweep();
  }

  /**
   * Has a node and all below it drawn. What looks as it did is copied from the last frame, in which the parent's pictures began
   * at `before`; in this one they begin at `begin`. `anew`: the last frame is of no use, as the parent itself looks otherwise.
   */
  private walk(node: Node, parentAlpha: number, anew: boolean, before: number, begin: number): void {
    const { pen } = this;
    const { altered } = node;
    const from = pen.count;
    const last = before + node.start;
    node.start = from - begin;
    if (altered === Altered.nothing && !anew && pen.canRepeat) {
      pen.repeat(last, node.pictures);
      return;
    }
    node.altered = Altered.nothing;
    const alpha = parentAlpha * (node.opacity / 255);
    if (alpha > 0) {
      node.refreshWorld();
      const { drawable } = node;
      if (drawable?.awake) this.show(drawable, alpha);
      if (node.children.length > 0) this.walkBelow(node, alpha, anew || altered === Altered.itself, last, from);
    }
    node.pictures = pen.count - from;
  }

  /** A node's own picture. */
  private show(drawable: Drawable, alpha: number): void {
    const { pen } = this;
    const { behind, over, node } = drawable;
    const from = pen.count;
    if (!drawable.rests) node.altered = Altered.below;
    try {
      pen.alpha = alpha;
      drawable.draw(pen);
      const count = pen.count - from;
      if (behind) pen.echo(count, behind, true);
      if (over) pen.echo(count, over, false);
    } catch (error) {
      node.altered = Altered.below;
      reportOnce(drawable, error, `drawing "${node.name}"`);
    }
  }

  private walkBelow(node: Node, alpha: number, anew: boolean, before: number, begin: number): void {
    const { children } = node;
    const clip = node.clip?.awake ? node.clip : null;
    if (clip) {
      node.altered = Altered.below;
      if (!this.clips.push(clip)) {
        // What can't be seen leaves nothing that could be repeated.
        node.altered = Altered.itself;
        return;
      }
    }
    for (let i = 0; i < children.length; i++) {
      const child = children[i] as Node;
      if (!child.awake) continue;
      this.walk(child, alpha, anew, before, begin);
      if (child.altered !== Altered.nothing) node.altered = Altered.below;
    }
    if (clip) this.clips.pop(clip);
  }
}
