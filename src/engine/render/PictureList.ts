import type { Blend } from '../draw/Pen';
import type { Texture } from '../draw/Texture';
import type { Card, Uploaded } from './Card';
import { type Command, PictureRun } from './PictureRun';
import type { Surface } from './Surface';
import { mostTextures } from './shader';

/** Numbers of 32 bits for one corner: place, texture coordinates, colour, and the texture's number with the flags. */
export const cornerSize = 6;

/** Fewer rectangles than these are copied sooner one by one. */
const few = 6;

let stamps = 0;

/**
 * The rectangles of a frame, in the buffer that goes to the graphics card: makes room for them, divides them into runs by
 * their textures, and keeps those of the last frame, so that what hasn't changed is written once more without a look at it.
 */
export abstract class PictureList {
  readonly commands: Command[] = [];
  floats = new Float32Array(1024 * 4 * cornerSize);
  indices = indicesFor(1024);
  /** Rectangles written so far. */
  count = 0;

  protected ints = new Int32Array(this.floats.buffer);
  /** The last frame's. */
  private before = { floats: this.floats, ints: this.ints };
  private readonly runs: PictureRun[] = [];
  private used = 0;
  protected run: PictureRun | null = null;
  /** What the runs are drawn from. It stays from frame to frame, so that what was written once can be repeated. */
  private surfaces: Surface[] = [];
  /** Never used twice, so that a surface knows whether it already has its place among the textures. */
  private stamp = 0;
  /** All that was written so far has the textures of the last frame. Without them nothing of that can be repeated. */
  private steady = false;

  constructor(
    private readonly card: Card,
    private readonly most = mostTextures,
  ) {}

  get canRepeat(): boolean {
    return this.steady;
  }

  /** How many of the numbers count. */
  get length(): number {
    return this.count * 4 * cornerSize;
  }

  /** Starts a frame. False when nothing of the last one can be repeated. */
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

  /** Something has changed on the graphics card: the next frame is written anew. */
  forget(): void {
    this.steady = false;
  }

  /** Writes rectangles of the last frame once more. */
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

  /** Ends the run: what follows must not be drawn together with what was before. */
  close(): void {
    if (this.run) this.run.count = this.count - this.run.start;
    this.run = null;
  }

  /** Something that is done between what was written before and what comes after. */
  command(run: () => void): void {
    this.close();
    this.commands.push(run);
  }

  /** Where the texture's pixels are, in the run that draws them; null for one that can't be drawn. */
  protected find(texture: Texture, blend: Blend): Uploaded | null {
    const known = this.card.find(texture);
    if (!known) return null;
    known.seen = this.card.second;
    // Light is drawn together with what covers: a flag tells them apart.
    const way = blend === 'add' ? 'normal' : blend;
    if (known.surface.stamp !== this.stamp) this.bring(known.surface);
    if (this.run?.blend !== way) this.open(way);
    return known;
  }

  /** Gives the surface its place among the textures. */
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

  /** Makes room for rectangles; the place of their first number is returned. */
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

/** Two triangles for each rectangle, whose corners are given in a circle. */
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
