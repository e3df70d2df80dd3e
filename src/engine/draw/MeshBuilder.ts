import type { Mesh } from './Pen';
import type { SpriteFrame } from './SpriteFrame';
import type { Texture } from './Texture';

/** Gathers the corners of a few polygons on one texture. */
export class MeshBuilder {
  private readonly positions: number[] = [];
  private readonly uvs: number[] = [];
  private readonly indices: number[] = [];
  /** They need no indices. */
  private onlyPatches = true;

  /** A corner; its number is returned. */
  corner(x: number, y: number, u: number, v: number): number {
    this.positions.push(x, y);
    this.uvs.push(u, v);
    return this.positions.length / 2 - 1;
  }

  /** A convex polygon through corners given in order. */
  polygon(corners: number[]): void {
    this.onlyPatches = false;
    this.fill(corners);
  }

  /** A rectangle with a part of a picture, given as parts (0 to 1) of the picture from its lower left. */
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

/** An area of a node's space. */
export interface Area {
  left: number;
  bottom: number;
  width: number;
  height: number;
}
