import { Matrix, Ticker, WebGLRenderer } from 'pixi.js';
import { designHeight, type Scene } from '../Stage';
import { Card } from './Card';
import { ClipPen } from './ClipPen';
import { ListPen } from './ListPen';
import { Painter } from './Painter';
import { TreeWalk } from './TreeWalk';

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
  private readonly tree: TreeWalk;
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
    this.tree = new TreeWalk(this.pen, this.clips);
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
    this.tree.draw(scene);
    pixi.renderTarget.bind({ target: pixi.view.renderTarget, clear: colorOnly, clearColor: pixi.background.colorRgba });
    if (this.resized) pixi.globalUniforms.start({ worldTransformMatrix: this.toPage, worldColor: 0xffffffff });
    this.resized = false;
    this.painter.paint(pen.commands, pen.floats, pen.length, pen.indices);
    if (!sweeps) return;
    this.nextSweep = now + 10_000;
    card.sweep();
  }
}
