/*
 * Simulates particles and hands them to the pen as one mesh of rectangles. Assigning `settings`
 * sets the limit for living particles and restarts the effect. Each `update` then moves the old
 * particles before it emits new ones, and `draw` turns the current state into corners. `particles`
 * serves as a pool whose front part, up to `count`, is alive, so objects are reused instead of
 * created again. With `free`, particles are kept in the scene's space, otherwise in the node's,
 * and `draw` passes the matrix that fits.
 */
import { Drawable } from '../draw/Drawable';
import type { Mesh, Pen } from '../draw/Pen';
import type { SpriteFrame } from '../draw/SpriteFrame';
import { Matrix } from '../Matrix';
import { greatest, type ParticleSettings, pick } from './ParticleSettings';

/**
 * `x` and `y` are the centre, sizes are full widths, and `turn` and `spin` are in degrees.
 */
interface Particle {
  age: number;
  life: number;
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  startSize: number;
  endSize: number;
  turn: number;
  spin: number;
}

const most = 2000;
/**
 * For free particles, whose coordinates are already those of the scene.
 */
const scene = new Matrix();

/** Many small pictures that appear, fly and fade, such as sparks, bubbles or smoke. The effect begins when its node is first shown. */
export class ParticleSystem extends Drawable {
  frame: SpriteFrame | null = null;
  /** Whether the node is destroyed when the effect has ended and the last particle is gone. */
  removeWhenDone = false;

  private recipe: ParticleSettings = { life: 1, startSize: 0 };
  private emitting = true;
  private elapsed = 0;
  /** How many particles should have started but haven't yet. The fraction counts towards the next one. */
  private due = 0;
  /** The first `count` particles are alive. The others are kept for reuse. */
  private readonly particles: Particle[] = [];
  private count = 0;
  /**
   * The most particles that can be alive at once. The mesh's arrays are sized by it.
   */
  private room = 0;
  private mesh: Mesh | null = null;

  get settings(): ParticleSettings {
    return this.recipe;
  }
  set settings(settings: ParticleSettings) {
    this.recipe = settings;
    const { rate = 0, burst = 0, life } = settings;
    // A rate of 50 with a life of 1 gives 51, and a burst of 8 without a rate gives 9. Changing
    // the settings object in place doesn't update this, so assign a new one.
    this.room = Math.min(most, Math.ceil(rate * greatest(life)) + burst + 1);
    // Its arrays have the old size, so the next `draw` must make new ones.
    this.mesh = null;
    this.restart();
  }

  /** The number of living particles. */
  get alive(): number {
    return this.count;
  }

  /** Starts the effect again, and removes all old particles. */
  restart(): void {
    this.count = 0;
    this.elapsed = 0;
    // The burst is simply owed from the beginning, and the next `emit` pays it out at once.
    this.due = this.recipe.burst ?? 0;
    this.emitting = true;
  }

  /** Lets no new particles appear. The existing ones live on. */
  stop(): void {
    this.emitting = false;
  }

  override update(dt: number): void {
    // Moving comes first, so that a new particle is drawn at its starting place with age 0.
    this.move(dt);
    if (this.emitting) this.emit(dt);
    if (this.removeWhenDone && !this.emitting && this.count === 0) this.node.destroy();
  }

  draw(pen: Pen): void {
    this.alter();
    const { frame, node } = this;
    if (!frame || this.count === 0) return;
    const mesh = this.meshOn(frame);
    this.write(mesh, frame);
    pen.mesh(mesh, this.recipe.free ? scene : node.world, node.color, this.recipe.blend);
  }

  private move(dt: number): void {
    // Gravity isn't converted: it follows the scene's axes for free particles, and the node's for
    // others.
    const [gravityX, gravityY] = this.recipe.gravity ?? [0, 0];
    let kept = 0;
    for (let i = 0; i < this.count; i++) {
      const one = this.particles[i] as Particle;
      one.age += dt;
      if (one.age >= one.life) continue;
      one.speedX += gravityX * dt;
      one.speedY += gravityY * dt;
      one.x += one.speedX * dt;
      one.y += one.speedY * dt;
      one.turn += one.spin * dt;
      // Swapping keeps the dead particle's object for reuse, and the living ones stay in order. If
      // A has died in A, B, C, the list becomes B, A, C and then B, C, A, with a count of 2.
      if (kept !== i) {
        this.particles[i] = this.particles[kept] as Particle;
        this.particles[kept] = one;
      }
      kept++;
    }
    this.count = kept;
  }

  private emit(dt: number): void {
    const { rate = 0, duration } = this.recipe;
    // Counts only the part of a frame that lies within the duration. With a duration of 1, 0.75
    // elapsed, a frame of 0.5 and a rate of 40, 10 particles are due instead of 20.
    const left = duration === undefined ? dt : Math.min(dt, duration - this.elapsed);
    this.elapsed += dt;
    this.due += rate * Math.max(0, left);
    while (this.due >= 1 && this.count < this.room) {
      this.due--;
      this.add();
    }
    // Keeps the fraction for the next frame, but drops whole particles that found no room, so they
    // don't pour out later.
    this.due %= 1;
    // Without a rate there is only the burst, which has just been let out.
    if (rate === 0 || (duration !== undefined && this.elapsed >= duration)) this.emitting = false;
  }

  private add(): void {
    const { life, startSize, endSize, turn, spin, angle, speed, area = [0, 0], free } = this.recipe;
    // May be a dead particle with old values, so every field must be set again below.
    let one = this.particles[this.count];
    if (!one) {
      one = { age: 0, life: 0, x: 0, y: 0, speedX: 0, speedY: 0, startSize: 0, endSize: 0, turn: 0, spin: 0 };
      this.particles.push(one);
    }
    this.count++;
    const direction = (pick(angle) * Math.PI) / 180;
    const pace = pick(speed);
    one.age = 0;
    one.life = pick(life);
    one.x = (Math.random() - 0.5) * area[0];
    one.y = (Math.random() - 0.5) * area[1];
    one.speedX = Math.cos(direction) * pace;
    one.speedY = Math.sin(direction) * pace;
    one.startSize = pick(startSize);
    // Without `endSize`, the width picked for the start is kept, even if it was random.
    one.endSize = pick(endSize, one.startSize);
    one.turn = pick(turn);
    one.spin = pick(spin);
    // Must come last, because it converts the values set above.
    if (free) this.release(one);
  }

  /** Moves a new particle from the node's space to the scene's, where it stays when the node moves. */
  private release(one: Particle): void {
    const { a, b, c, d, tx, ty } = this.node.world;
    const { x, y, speedX, speedY } = one;
    // A particle has just one size, so uneven scaling is averaged: 2 across and 8 up give 4.
    const scale = Math.sqrt(Math.abs(a * d - b * c));
    one.x = a * x + c * y + tx;
    one.y = b * x + d * y + ty;
    // Speeds are directions, so the node's position isn't added to them.
    one.speedX = a * speedX + c * speedY;
    one.speedY = b * speedX + d * speedY;
    one.startSize *= scale;
    one.endSize *= scale;
    one.turn += (Math.atan2(b, a) * 180) / Math.PI;
  }

  private meshOn(frame: SpriteFrame): Mesh {
    // Another frame of the same texture needs no new mesh, as `write` fills in the texture
    // coordinates each time.
    if (this.mesh?.texture === frame.texture) return this.mesh;
    // Each particle has four corners, with two numbers for the place, two for the texture and one
    // colour.
    this.mesh = {
      texture: frame.texture,
      positions: new Float32Array(this.room * 8),
      uvs: new Float32Array(this.room * 8),
      colors: new Uint32Array(this.room * 4),
      indices: null,
    };
    return this.mesh;
  }

  private write(mesh: Mesh, frame: SpriteFrame): void {
    const { startColor = 0xffffff, endColor = startColor, startAlpha = 1, endAlpha = startAlpha } = this.recipe;
    const { positions, uvs } = mesh;
    const colors = mesh.colors as Uint32Array;
    const shape = frame.height / frame.width;
    for (let i = 0, at = 0; i < this.count; i++, at += 8) {
      const one = this.particles[i] as Particle;
      const part = one.age / one.life;
      const half = (one.startSize + (one.endSize - one.startSize) * part) / 2;
      const turn = (one.turn * Math.PI) / 180;
      // From the centre to the middle of the right edge. The way up is this turned by 90 degrees
      // and multiplied by the picture's proportions: a width of 40 at 90 degrees with a picture of
      // 20 by 10 gives (0, 20) and (-10, 0).
      const rightX = Math.cos(turn) * half;
      const rightY = Math.sin(turn) * half;
      const upX = -rightY * shape;
      const upY = rightX * shape;
      // The corners go lower left, lower right, upper right, upper left. The texture coordinates
      // below must keep this order.
      positions[at] = one.x - rightX - upX;
      positions[at + 1] = one.y - rightY - upY;
      positions[at + 2] = one.x + rightX - upX;
      positions[at + 3] = one.y + rightY - upY;
      positions[at + 4] = one.x + rightX + upX;
      positions[at + 5] = one.y + rightY + upY;
      positions[at + 6] = one.x - rightX + upX;
      positions[at + 7] = one.y - rightY + upY;
      uvs[at] = frame.u0;
      uvs[at + 1] = frame.v1;
      uvs[at + 2] = frame.u1;
      uvs[at + 3] = frame.v1;
      uvs[at + 4] = frame.u1;
      uvs[at + 5] = frame.v0;
      uvs[at + 6] = frame.u0;
      uvs[at + 7] = frame.v0;
      const color = mix(startColor, endColor, part, startAlpha + (endAlpha - startAlpha) * part);
      for (let corner = i * 4; corner < i * 4 + 4; corner++) colors[corner] = color;
    }
    // Corners beyond this number may still hold particles of earlier frames.
    mesh.cornerCount = this.count * 4;
  }
}

/** Mixes two colours 0xRRGGBB, and returns the result as 0xAABBGGRR. */
function mix(from: number, to: number, part: number, alpha: number): number {
  const red = ((from >> 16) & 255) * (1 - part) + ((to >> 16) & 255) * part;
  const green = ((from >> 8) & 255) * (1 - part) + ((to >> 8) & 255) * part;
  const blue = (from & 255) * (1 - part) + (to & 255) * part;
  // The shifts cut off fractions. An alpha of 128 or more sets the sign bit, and `>>> 0` makes the
  // result positive again.
  return ((Math.max(0, Math.min(255, alpha * 255)) << 24) | (blue << 16) | (green << 8) | red) >>> 0;
}
