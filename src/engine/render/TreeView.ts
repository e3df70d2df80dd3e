/*
 * Shows a whole tree of nodes through one Pixi object. When Pixi collects its instructions,
 * `TreePipe` hands them to both pens and then walks down from the root, each node before its
 * children, so that children cover their parents. The walk shares the pens, so the alpha is set
 * anew before a drawable draws, and clips are popped in the reverse order of their pushes.
 */
import { type Bounds, ExtensionType, type InstructionSet, type Renderer as PixiRenderer, ViewContainer } from 'pixi.js';
import { Clip } from '../draw/Clip';
import type { Node } from '../Node';
import { reportOnce } from '../report';
import { ClipPen } from './ClipPen';
import { ListPen } from './ListPen';

/** The renderer's only object: it stands for our whole tree of nodes. */
export class TreeView extends ViewContainer {
  /**
   * Pixi finds the pipe by this name, so it must equal the one in `TreePipe.extension`.
   */
  override readonly renderPipeId = 'tree';
  override readonly batched = true;
  root: Node | null = null;

  constructor() {
    super({});
  }

  protected override updateBounds(): void {}
  override get bounds(): Bounds {
    return this._bounds;
  }
}

/** Walks the tree every frame, from back to front, and lets everything shown write itself with the pen. */
export class TreePipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'tree' } as const;

  private readonly pen: ListPen;
  private readonly clips: ClipPen;

  constructor(renderer: PixiRenderer) {
    this.pen = new ListPen(renderer);
    this.clips = new ClipPen(renderer, this.pen);
  }

  addRenderable(view: TreeView, instructions: InstructionSet): void {
    this.pen.begin(instructions);
    this.clips.begin(instructions);
    if (view.root?.awake) this.walk(view.root, 1);
  }

  updateRenderable(): void {}
  /**
   * True tells Pixi that its instructions are out of date, so that it collects them again with
   * `addRenderable`.
   */
  validateRenderable(): boolean {
    return true;
  }
  destroy(): void {}

  private walk(node: Node, parentAlpha: number): void {
    // An opacity of 51 below a parent's alpha of 0.5 gives 0.5 * 51 / 255 = 0.1. At 0, the whole
    // branch is skipped.
    const alpha = parentAlpha * (node.opacity / 255);
    if (alpha <= 0) return;
    node.refreshWorld();
    const drawable = node.drawable;
    if (drawable?.life.on) {
      this.pen.alpha = alpha;
      try {
        drawable.draw(this.pen);
      } catch (error) {
        reportOnce(drawable, error, `drawing "${node.name}"`);
      }
    }
    const children = node.children;
    if (children.length === 0) return;
    const clip = node.getComponent(Clip);
    const clipping = clip?.life.on ? this.clips.push(clip) : null;
    // Returns without a `pop`, which belongs only to the other results of `push`.
    if (clipping === 'hidden') return;
    for (let i = 0; i < children.length; i++) {
      const child = children[i] as Node;
      if (child.awake) this.walk(child, alpha);
    }
    if (clipping) this.clips.pop(clipping);
  }
}
