import { Drawable } from '#engine/draw/Drawable';
import type { Mesh, Pen } from '#engine/draw/Pen';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { loop } from '#engine/Loop';

/** The fish is divided into this many parts, which bend separately. */
const parts = 18;
/** How many waves fit on the fish's length. */
const waves = 0.7;
/** The front part of the fish, up to here, doesn't bend. */
const neck = 0.24;
/** The fish is seen slightly from above. When its tail swings away from the viewer, it therefore moves up and looks smaller. */
const tilt = 0.42;
const depth = 0.62;

/**
 * A swimming fish made of a single picture that looks to the right. It stays in its place, and a wave that grows towards the tail bends it.
 */
export class DrawnFish extends Drawable {
  frame: SpriteFrame | null = null;
  /** Seconds from one beat of the tail to the next. */
  beat = 1.3;
  /** How far the tail swings, as a part of the fish's length. */
  swing = 0.13;

  #mesh: Mesh | null = null;

  draw(pen: Pen): void {
    this.alter();
    const { frame, node } = this;
    if (!frame) return;
    this.#mesh ??= flatMesh(frame);
    bend(this.#mesh.positions, frame, loop.time / this.beat, this.swing);
    pen.mesh(this.#mesh, node.world, node.color);
  }
}

/** Makes columns from the nose to the tail. Each has a lower and an upper corner. */
function flatMesh({ texture, u0, u1, v0, v1 }: SpriteFrame): Mesh {
  const uvs: number[] = [];
  const indices: number[] = [];
  for (let i = 0; i <= parts; i++) {
    const u = u1 + ((u0 - u1) * i) / parts;
    uvs.push(u, v1, u, v0);
    if (i < parts) indices.push(2 * i, 2 * i + 1, 2 * i + 3, 2 * i, 2 * i + 3, 2 * i + 2);
  }
  return { texture, positions: new Float32Array(uvs.length), uvs: new Float32Array(uvs), indices: new Uint16Array(indices) };
}

function bend(
  positions: Float32Array,
  { width, height, left, top, fullWidth, fullHeight }: SpriteFrame,
  time: number,
  swing: number,
): void {
  const upper = fullHeight / 2 - top;
  const step = width / parts;
  let x = left + width - fullWidth / 2;
  let before = 0;
  for (let i = 0; i <= parts; i++) {
    const place = i / parts;
    const loose = Math.max(0, place - neck) / (1 - neck);
    const aside = swing * width * loose ** 1.5 * Math.sin(2 * Math.PI * (time - waves * place));
    // The fish keeps its length: a part that points away from the viewer looks shorter.
    if (i > 0) x -= step / Math.hypot(1, (aside - before) / step);
    before = aside;
    const near = 1 + (aside / width) * depth;
    positions.set([x, (upper - height) * near - aside * tilt, x, upper * near - aside * tilt], i * 4);
  }
}
