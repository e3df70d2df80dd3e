import type { Blend } from '../draw/Pen';
import type { Texture } from '../draw/Texture';
import type { Card, Uploaded } from './Card';
import { type Command, PictureRun } from './PictureRun';
import type { Surface } from './Surface';
import { mostTextures } from './shader';

/** The number of 32-bit values for one corner: its place, texture coordinates, colour, and the texture's number with the flags. */
export const cornerSize = 6;

/** Up to this number of rectangles, a simple loop copies them faster than `set`. */
const few = 6;

let stamps = 0;

/**
 * The rectangles of a frame, in the buffer that is sent to the graphics card. They are grouped into runs by their textures. The last
 * frame's rectangles are kept: whatever hasn't changed is copied from there instead of being drawn again.
 */
export abstract class PictureList {
  readonly commands: Command[] = [];
  floats = new Float32Array(1024 * 4 * cornerSize);
  indices = indicesFor(1024);
  /** The number of rectangles that were written so far. */
  count = 0;

  protected ints = new Int32Array(this.floats.buffer);
  /** The buffers of the last frame. */
  private before = { floats: this.floats, ints: this.ints };
  private readonly runs: PictureRun[] = [];
  private used = 0;
  protected run: PictureRun | null = null;
  /** The textures that the runs use. They stay the same from frame to frame, so that old rectangles can be copied. */
  private surfaces: Surface[] = [];
  /** A number that is never used twice. It tells a surface whether its place among the textures is still valid. */
  private stamp = 0;
  /**
   * Whether everything that was written so far uses the same textures as the last frame. Otherwise nothing from that frame can be copied.
   */
  private steady = false;

  constructor(
    private readonly card: Card,
    private readonly most = mostTextures,
  ) {}

  get canRepeat(): boolean {
    return this.steady;
  }

  /** How many numbers of the buffer are used. */
  get length(): number {
    return this.count * 4 * cornerSize;
  }

  /** Starts a frame. Returns false if nothing can be copied from the last one. */
  begin(): boolean {
    const { floats, ints, before, steady } = this;
    if (before.floats !== floats && before.floats.length === floats.length) {
      this.floats = before.floats;
      this.ints = before.ints;
    } else {
      this.floats = new Float32Array(floats.length);
      this.ints = new Int32Array(this.floats.buffer);
    }
    before.floats = floats;
    before.ints = ints;
    this.commands.length = 0;
    this.count = 0;
    this.used = 0;
    this.run = null;
    if (!steady) this.changeSurfaces();
    this.steady = true;
    return steady;
  }

  /** Called when something has changed on the graphics card: the next frame must not copy anything. */
  forget(): void {
    this.steady = false;
  }

  /** Copies rectangles from the last frame. */
  repeat(from: number, count: number): void {
    if (count === 0) return;
    if (this.run?.blend !== 'normal') this.open('normal');
    const at = this.take(count);
    const { ints } = this;
    const before = this.before.ints;
    const start = from * 4 * cornerSize;
    const length = count * 4 * cornerSize;
    if (count < few) for (let i = 0; i < length; i++) ints[at + i] = before[start + i] as number;
    else ints.set(before.subarray(start, start + length), at);
  }

  /** Ends the current run. What follows isn't drawn together with what came before. */
  close(): void {
    if (this.run) this.run.count = this.count - this.run.start;
    this.run = null;
  }

  /** Adds a command that runs between the rectangles before it and those after it. */
  command(run: () => void): void {
    this.close();
    this.commands.push(run);
  }

  /**
   * Returns where the texture's pixels are, and makes sure that the current run can use them. Returns null if the texture can't be drawn
   * yet.
   */
  protected find(texture: Texture, blend: Blend): Uploaded | null {
    const known = this.card.find(texture);
    if (!known) return null;
    known.seen = this.card.second;
    // Pictures that add light can share a run with normal ones, because each corner has a flag for it.
    const way = blend === 'add' ? 'normal' : blend;
    if (known.surface.stamp !== this.stamp) this.bring(known.surface);
    if (this.run?.blend !== way) this.open(way);
    return known;
  }

  /** Adds a surface to the textures in use. */
  private bring(surface: Surface): void {
    if (this.surfaces.length === this.most) this.changeSurfaces();
    surface.stamp = this.stamp;
    surface.place = this.surfaces.length << 16;
    this.surfaces.push(surface);
  }

  private changeSurfaces(): void {
    this.close();
    this.surfaces = [];
    this.stamp = ++stamps;
    this.steady = false;
  }

  private open(blend: Blend): void {
    this.close();
    let run = this.runs[this.used];
    if (!run) {
      run = new PictureRun();
      this.runs.push(run);
    }
    this.used++;
    run.blend = blend;
    run.start = this.count;
    run.surfaces = this.surfaces;
    this.commands.push(run);
    this.run = run;
  }

  /** Reserves space for rectangles, and returns the place of their first number. */
  protected take(count: number): number {
    const at = this.count * 4 * cornerSize;
    this.count += count;
    if (this.length > this.floats.length) {
      const size = 2 ** Math.ceil(Math.log2(this.count));
      const wider = new Float32Array(size * 4 * cornerSize);
      wider.set(this.floats);
      this.floats = wider;
      this.ints = new Int32Array(wider.buffer);
      this.indices = indicesFor(size);
    }
    return at;
  }
}

/** Two triangles for each rectangle, whose corners are given in order around its edge. */
function indicesFor(quads: number): Uint32Array {
  const indices = new Uint32Array(quads * 6);
  for (let at = 0, corner = 0; at < indices.length; at += 6, corner += 4) {
    indices[at] = corner;
    indices[at + 1] = corner + 1;
    indices[at + 2] = corner + 2;
    indices[at + 3] = corner;
    indices[at + 4] = corner + 2;
    indices[at + 5] = corner + 3;
  }
  return indices;
}
