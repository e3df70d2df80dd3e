import { Container, extensions, WebGLRenderer } from 'pixi.js';
import { designHeight, type Scene } from '../Stage';
import { ClipPipe } from './ClipPen';
import { PictureBatcher } from './PictureBatcher';
import { TreePipe, TreeView } from './TreeView';

extensions.add(TreePipe, ClipPipe, PictureBatcher);

/** Draws the running scene on a canvas. */
export class Renderer {
  private readonly root = new Container();
  private readonly tree = new TreeView();

  private constructor(private readonly pixi: WebGLRenderer) {
    this.root.addChild(this.tree);
  }

  static async create(canvas: HTMLCanvasElement): Promise<Renderer> {
    const pixi = new WebGLRenderer();
    await pixi.init({
      canvas,
      background: 0x072a56,
      antialias: false,
      autoDensity: false,
      skipExtensionImports: true,
      powerPreference: 'high-performance',
    });
    return new Renderer(pixi);
  }

  /** Size of the canvas in page units, and its real pixels for each of them. */
  resize(width: number, height: number, pixelRatio: number): void {
    this.pixi.resize(width, height, pixelRatio);
    const scale = height / designHeight;
    this.root.scale.set(scale, -scale);
    this.root.position.set(0, height);
  }

  render(scene: Scene | null): void {
    this.tree.root = scene;
    // The list is written anew every frame: our tree is the only one, and nothing is copied from it.
    if (this.root.renderGroup) this.root.renderGroup.structureDidChange = true;
    this.pixi.render({ container: this.root });
  }
}
