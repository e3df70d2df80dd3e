import { Matrix, Ticker, WebGLRenderer } from 'pixi.js';
import type { Node } from '../Node';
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
    this.card = new Card(pixi);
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
    const scale = height / designHeight;
    this.toPage.set(scale, 0, 0, -scale, 0, height);
    this.clips.scale = scale * pixelRatio;
  }

  render(scene: Scene | null): void {
    const { pixi, pen } = this;
    pen.begin();
    if (scene?.awake) this.walk(scene, 1);
    pen.close();
    pixi.renderTarget.bind({ target: pixi.view.renderTarget, clear: colorOnly, clearColor: pixi.background.colorRgba });
    if (this.resized) pixi.globalUniforms.start({ worldTransformMatrix: this.toPage, worldColor: 0xffffffff });
    this.resized = false;
    this.painter.paint(pen.commands, pen.floats, pen.length, pen.indices);
    this.sweep(performance.now());
  }

  /** Textures that were not drawn for a while leave the graphics card; they return by themselves. */
  private sweep(now: number): void {
    this.card.second = Math.floor(now / 1000);
    if (now < this.nextSweep) return;
    this.nextSweep = now + 10_000;
    this.card.sweep();
  }

  private walk(node: Node, parentAlpha: number): void {
    const alpha = parentAlpha * (node.opacity / 255);
    if (alpha <= 0) return;
    node.refreshWorld();
    const { pen } = this;
    const drawable = node.drawable;
    if (drawable?.awake) {
      const { behind, over } = drawable;
      try {
        const before = pen.count;
        pen.alpha = alpha;
        drawable.draw(pen);
        const count = pen.count - before;
        if (behind) pen.echo(count, behind, true);
        if (over) pen.echo(count, over, false);
      } catch (error) {
        reportOnce(drawable, error, `drawing "${node.name}"`);
      }
    }
    const children = node.children;
    if (children.length === 0) return;
    const clip = node.clip?.awake ? node.clip : null;
    if (clip && !this.clips.push(clip)) return;
    for (let i = 0; i < children.length; i++) {
      const child = children[i] as Node;
      if (child.awake) this.walk(child, alpha);
    }
    if (clip) this.clips.pop(clip);
  }
}
