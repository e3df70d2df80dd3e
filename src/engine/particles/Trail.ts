import { Drawable } from '../draw/Drawable';
import type { Mesh, Pen } from '../draw/Pen';
import { type SpriteFrame, whiteFrame } from '../draw/SpriteFrame';
import { Matrix } from '../Matrix';

/** The highest number of places that are remembered. With a hundred a second, the longest trail lasts more than a second. */
const room = 128;
const scene = new Matrix();

/** Each place has two corners. Two triangles connect them to those of the next place. */
const ribbon = Uint16Array.from({ length: (room - 1) * 6 }, (_, i) => {
  const corner = Math.floor(i / 6) * 2;
  return corner + ([0, 1, 3, 0, 3, 2][i % 6] as number);
});

/** A ribbon that a moving node leaves behind. It stays in the scene and gets thinner towards its end. */
export class Trail extends Drawable {
  /** Seconds until a piece of the ribbon has disappeared. */
  fade = 0.5;
  /** The ribbon's width at the node, in design units. */
  width = 20;
  /** The picture lies along the ribbon, with its right edge at the node. */
  frame: SpriteFrame = whiteFrame;

  /** The places of the ribbon, the newest one last. */
  private readonly x = new Float32Array(room);
  private readonly y = new Float32Array(room);
  private readonly age = new Float32Array(room);
  private count = 0;
  private mesh: Mesh | null = null;

  /** Removes the ribbon, for example after the node has jumped to another place. */
  clear(): void {
    this.count = 0;
  }

  override onEnable(): void {
    this.clear();
  }

  override lateUpdate(dt: number): void {
    for (let i = 0; i < this.count; i++) this.age[i] = (this.age[i] as number) + dt;
    let gone = 0;
    while (gone < this.count && (this.age[gone] as number) >= this.fade) gone++;
    if (gone === 0 && this.count === room) gone = 1;
    if (gone > 0) this.drop(gone);
    const { tx, ty } = this.node.world;
    const last = this.count - 1;
    // While the node rests, no places are added, so the ribbon gets shorter and disappears.
    if (last >= 0 && (tx - (this.x[last] as number)) ** 2 + (ty - (this.y[last] as number)) ** 2 < 1) return;
    this.x[this.count] = tx;
    this.y[this.count] = ty;
    this.age[this.count] = 0;
    this.count++;
  }

  draw(pen: Pen): void {
    this.alter();
    if (this.count < 2) return;
    if (this.mesh?.texture !== this.frame.texture) {
      this.mesh = {
        texture: this.frame.texture,
        positions: new Float32Array(room * 4),
        uvs: new Float32Array(room * 4),
        colors: new Uint32Array(room * 2),
        indices: ribbon,
      };
    }
    this.write(this.mesh);
    pen.mesh(this.mesh, scene, this.node.color);
  }

  private drop(gone: number): void {
    for (const list of [this.x, this.y, this.age]) list.copyWithin(0, gone, this.count);
    this.count -= gone;
  }

  private write(mesh: Mesh): void {
    const { x, y, age, frame, count } = this;
    const { positions, uvs } = mesh;
    const colors = mesh.colors as Uint32Array;
    for (let i = 0; i < count; i++) {
      const before = Math.max(0, i - 1);
      const after = Math.min(count - 1, i + 1);
      const dx = (x[after] as number) - (x[before] as number);
      const dy = (y[after] as number) - (y[before] as number);
      const left = Math.max(0, 1 - (age[i] as number) / this.fade);
      // This runs very often in each frame, and Math.hypot would leave much garbage.
      const half = (this.width * left) / 2 / (Math.sqrt(dx * dx + dy * dy) || 1);
      const at = i * 4;
      positions[at] = (x[i] as number) - dy * half;
      positions[at + 1] = (y[i] as number) + dx * half;
      positions[at + 2] = (x[i] as number) + dy * half;
      positions[at + 3] = (y[i] as number) - dx * half;
      const u = frame.u0 + (frame.u1 - frame.u0) * left;
      uvs[at] = u;
      uvs[at + 1] = frame.v0;
      uvs[at + 2] = u;
      uvs[at + 3] = frame.v1;
      const color = ((Math.round(left * 255) << 24) | 0xffffff) >>> 0;
      colors[i * 2] = color;
      colors[i * 2 + 1] = color;
    }
    mesh.cornerCount = count * 2;
    mesh.indexCount = (count - 1) * 6;
  }
}
