import type { Drawable } from '../draw/Drawable';
import type { Node } from '../Node';
import { Altered } from '../Place';
import { reportOnce } from '../report';
import type { ClipPen } from './ClipPen';
import type { ListPen } from './ListPen';

/** Lets all visible parts of a scene draw themselves, from back to front. Whatever hasn't changed is copied from the last frame. */
export class TreeWalk {
  constructor(
    private readonly pen: ListPen,
    private readonly clips: Pick<ClipPen, 'push' | 'pop'>,
  ) {}

  draw(scene: Node | null): void {
    const { pen } = this;
    const mustRedraw = !pen.begin();
    if (scene?.awake) this.walk(scene, 1, mustRedraw, 0, 0);
    else pen.forget();
    pen.close();
  }

  /**
   * Draws a node and everything below it, or copies it from the last frame if nothing has changed. The parent's pictures began at `before`
   * in the last frame, and begin at `begin` in this one. With `mustRedraw`, nothing may be copied, because the parent itself has changed.
   */
  private walk(node: Node, parentAlpha: number, mustRedraw: boolean, before: number, begin: number): void {
    const { pen } = this;
    const { altered } = node;
    const from = pen.count;
    const last = before + node.start;
    node.start = from - begin;
    if (altered === Altered.nothing && !mustRedraw && pen.canRepeat) {
      pen.repeat(last, node.pictures);
      return;
    }
    node.altered = Altered.nothing;
    const alpha = parentAlpha * (node.opacity / 255);
    if (alpha > 0) {
      node.refreshWorld();
      const { drawable } = node;
      if (drawable?.awake) this.show(node, drawable, alpha);
      if (node.children.length > 0) this.walkBelow(node, alpha, mustRedraw || altered === Altered.itself, last, from);
    }
    node.pictures = pen.count - from;
  }

  /** Draws the node's own picture, with its echoes. */
  private show(node: Node, drawable: Drawable, alpha: number): void {
    const { pen } = this;
    const { behind, over } = node;
    const from = pen.count;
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

  private walkBelow(node: Node, alpha: number, mustRedraw: boolean, before: number, begin: number): void {
    const { children } = node;
    const clip = node.clip?.awake ? node.clip : null;
    if (clip) {
      node.altered = Altered.below;
      if (!this.clips.push(clip)) {
        // Nothing was drawn, so the next frame has nothing to copy.
        node.altered = Altered.itself;
        return;
      }
    }
    for (let i = 0; i < children.length; i++) {
      const child = children[i] as Node;
      if (!child.awake) continue;
      this.walk(child, alpha, mustRedraw, before, begin);
      if (child.altered !== Altered.nothing) node.altered = Altered.below;
    }
    if (clip) this.clips.pop(clip);
  }
}
