import type { Mesh } from './Pen';
import type { SpriteFrame } from './SpriteFrame';
import type { Texture } from './Texture';

/** Collects the corners of a few polygons that share a texture. */
export class MeshBuilder {
  private readonly positions: number[] = [];
  private readonly uvs: number[] = [];
  private readonly indices: number[] = [];
  /** Whether there are only rectangles so far: these need no indices. */
  private onlyPatches = true;

  /** Adds a corner and returns its number. */
  corner(x: number, y: number, u: number, v: number): number {
    this.positions.push(x, y);
    this.uvs.push(u, v);
    return this.positions.length / 2 - 1;
  }

  /** Adds a convex polygon. Its corners are given in order. */
  polygon(corners: number[]): void {
    this.onlyPatches = false;
    this.fill(corners);
  }

  /**
   * Adds a rectangle that shows a part of a picture. `s0` to `t1` tell which part, from the picture's lower left (0, 0) to its upper right
   * (1, 1).
   */
  patch(frame: SpriteFrame, x0: number, y0: number, x1: number, y1: number, s0 = 0, t0 = 0, s1 = 1, t1 = 1): void {
    if (x1 <= x0 || y1 <= y0) return;
    const u = (s: number) => frame.u0 + (frame.u1 - frame.u0) * s;
    const v = (t: number) => frame.v1 + (frame.v0 - frame.v1) * t;
    this.fill([
      this.corner(x0, y0, u(s0), v(t0)),
      this.corner(x1, y0, u(s1), v(t0)),
      this.corner(x1, y1, u(s1), v(t1)),
      this.corner(x0, y1, u(s0), v(t1)),
    ]);
  }

  build(texture: Texture): Mesh {
    return {
      texture,
      positions: new Float32Array(this.positions),
      uvs: new Float32Array(this.uvs),
      indices: this.onlyPatches ? null : new Uint16Array(this.indices),
    };
  }

  private fill(corners: number[]): void {
    for (let i = 2; i < corners.length; i++) this.indices.push(corners[0] as number, corners[i - 1] as number, corners[i] as number);
  }
}

/** A rectangle in a node's space. */
export interface Area {
  left: number;
  bottom: number;
  width: number;
  height: number;
}
