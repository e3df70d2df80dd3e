import type { Clip } from '../draw/Clip';
import { MeshBuilder } from '../draw/MeshBuilder';
import type { Mesh } from '../draw/Pen';
import { whiteFrame } from '../draw/SpriteFrame';
import type { Graphics } from './Graphics';
import type { ListPen } from './ListPen';

/** A rectangle in the scene's units. */
interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/**
 * Limits drawing to the areas of `Clip` components. A rectangle costs one command (clipped windows are never rotated, so upright rectangles
 * suffice); an ellipse needs a mask.
 */
export class ClipPen {
  /** The number of screen pixels for one unit of the scene. */
  scale = 1;
  private readonly boxes: Box[] = [];
  /** The number of ellipses that currently limit the drawing. */
  private depth = 0;

  constructor(
    private readonly graphics: Graphics,
    private readonly pen: ListPen,
  ) {}

  /** Begins to clip. Returns false if nothing inside could be visible; then `pop` must not be called. */
  push(clip: Clip): boolean {
    if (clip.round) {
      this.mask(clip, 'INCR', this.depth, ++this.depth);
      return true;
    }
    const { node } = clip;
    const left = -node.anchorX * node.width;
    const bottom = -node.anchorY * node.height;
    const one = node.world.apply(left, bottom);
    const two = node.world.apply(left + node.width, bottom + node.height);
    const outer = this.boxes.at(-1);
    const box = {
      left: Math.max(Math.min(one.x, two.x), outer?.left ?? Number.NEGATIVE_INFINITY),
      bottom: Math.max(Math.min(one.y, two.y), outer?.bottom ?? Number.NEGATIVE_INFINITY),
      right: Math.min(Math.max(one.x, two.x), outer?.right ?? Number.POSITIVE_INFINITY),
      top: Math.min(Math.max(one.y, two.y), outer?.top ?? Number.POSITIVE_INFINITY),
    };
    if (!(box.right > box.left && box.top > box.bottom)) return false;
    this.boxes.push(box);
    this.cut(box);
    return true;
  }

  pop(clip: Clip): void {
    if (clip.round) {
      this.mask(clip, 'DECR', this.depth, --this.depth);
      return;
    }
    this.boxes.pop();
    this.cut(this.boxes.at(-1) ?? null);
  }

  /** Both the scene and the graphics card count y from the bottom. */
  private cut(box: Box | null): void {
    const { gl } = this.graphics;
    if (!box) {
      this.pen.command(() => gl.disable(gl.SCISSOR_TEST));
      return;
    }
    const x = Math.floor(box.left * this.scale);
    const y = Math.floor(box.bottom * this.scale);
    const width = Math.ceil(box.right * this.scale) - x;
    const height = Math.ceil(box.top * this.scale) - y;
    this.pen.command(() => {
      gl.enable(gl.SCISSOR_TEST);
      gl.scissor(x, y, width, height);
    });
  }

  /** Draws the ellipse into the stencil mask only. Afterwards, pixels are only drawn where `depth` ellipses overlap. */
  private mask(clip: Clip, change: 'INCR' | 'DECR', before: number, depth: number): void {
    const { gl } = this.graphics;
    this.pen.command(() => {
      gl.enable(gl.STENCIL_TEST);
      gl.stencilFunc(gl.EQUAL, before, 255);
      gl.stencilOp(gl.KEEP, gl.KEEP, gl[change]);
      gl.colorMask(false, false, false, false);
    });
    this.pen.alpha = 1;
    this.pen.mesh(ellipse(clip), clip.node.world, 0xffffff);
    this.pen.command(() => {
      gl.stencilFunc(gl.EQUAL, depth, 255);
      gl.stencilOp(gl.KEEP, gl.KEEP, gl.KEEP);
      gl.colorMask(true, true, true, true);
      if (depth === 0) gl.disable(gl.STENCIL_TEST);
    });
  }
}

function ellipse({ node }: Clip): Mesh {
  const mesh = new MeshBuilder();
  const corners: number[] = [];
  for (let i = 0; i < 48; i++) {
    const angle = (i / 48) * Math.PI * 2;
    const x = (0.5 - node.anchorX + Math.cos(angle) / 2) * node.width;
    const y = (0.5 - node.anchorY + Math.sin(angle) / 2) * node.height;
    corners.push(mesh.corner(x, y, 0.5, 0.5));
  }
  mesh.polygon(corners);
  return mesh.build(whiteFrame.texture);
}
