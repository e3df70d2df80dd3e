import { clock } from '../time/Clock';

/** Seconds until content that scrolls freely has lost most of its speed. */
const glideTime = 0.33;
/** Content that scrolls freely stops below this speed, in units a second. */
const slowest = 8;
/** The stiffness of the spring that pulls the content back to its end or to a page. */
const stiffness = 14;
/** Beyond its end, the content moves only by this part of the finger's way. */
const pull = 0.4;
/** The finger's movement in this many milliseconds before it leaves decides the content's speed. */
const memory = 80;

type Motion =
  | { kind: 'free'; speed: number }
  | { kind: 'spring'; speed: number; to: number }
  | { kind: 'timed'; from: number; to: number; time: number; seconds: number };

/** One direction of scrolling: how far the content has moved, and how it goes on moving without a finger. */
export class ScrollAxis {
  /** How many units of the content's beginning are out of view. Below 0 or above the limit while the content is pulled beyond its ends. */
  offset = 0;
  private end = 0;
  private motion: Motion | null = null;
  private heldSince = 0;
  private trail: { at: number; way: number }[] = [];

  /** The largest offset: the content then shows its end. */
  get limit(): number {
    return this.end;
  }
  set limit(value: number) {
    const end = Math.max(0, value);
    if (end === this.end) return;
    this.end = end;
    this.offset = Math.min(this.offset, end);
    if (this.motion && this.motion.kind !== 'free') this.motion.to = Math.min(this.motion.to, end);
  }

  get moving(): boolean {
    return this.motion !== null;
  }

  get speed(): number {
    const motion = this.motion;
    if (!motion) return 0;
    return motion.kind === 'timed' ? (motion.to - motion.from) / motion.seconds : motion.speed;
  }

  /** The offset at which the content will come to rest, if that is known already; otherwise the current one. */
  get destination(): number {
    return this.motion && this.motion.kind !== 'free' ? this.motion.to : this.offset;
  }

  /** Called when a finger touches the content: stops every movement. */
  hold(): void {
    this.motion = null;
    this.trail = [];
    this.heldSince = clock.now();
  }

  /** Remembers the finger's movement, which later gives the speed, even if the content doesn't follow the finger yet. */
  track(way: number): void {
    const now = clock.now();
    this.trail = [...this.trail.filter((step) => now - step.at < memory), { at: now, way }];
  }

  drag(way: number, elastic: boolean): void {
    const from = this.inside(this.offset);
    const finger = from + (this.offset - from) / pull + way;
    const to = this.inside(finger);
    this.offset = elastic ? to + (finger - to) * pull : to;
  }

  /** The finger's speed during its last moments, in units a second. */
  get fingerSpeed(): number {
    const now = clock.now();
    const way = this.trail.reduce((sum, step) => (now - step.at < memory ? sum + step.way : sum), 0);
    return (way / Math.max(16, Math.min(memory, now - this.heldSince))) * 1000;
  }

  /** Lets the content go on at a speed. If it was pulled beyond an end, it springs back. */
  release(speed: number): void {
    if (this.offset !== this.inside(this.offset)) this.springTo(this.inside(this.offset), speed);
    else this.motion = { kind: 'free', speed };
  }

  springTo(to: number, speed = 0): void {
    this.motion = { kind: 'spring', to, speed };
  }

  moveTo(to: number, seconds = 0): void {
    const target = this.inside(to);
    if (seconds > 0) this.motion = { kind: 'timed', from: this.offset, to: target, time: 0, seconds };
    else {
      this.motion = null;
      this.offset = target;
    }
  }

  step(dt: number, elastic: boolean): void {
    const motion = this.motion;
    if (!motion) return;
    if (motion.kind === 'timed') {
      motion.time += dt;
      const left = Math.max(0, 1 - motion.time / motion.seconds);
      this.offset = this.inside(motion.to + (motion.from - motion.to) * left ** 3);
      if (left === 0) this.motion = null;
    } else if (motion.kind === 'free') {
      const kept = Math.exp(-dt / glideTime);
      this.offset += motion.speed * glideTime * (1 - kept);
      motion.speed *= kept;
      const inside = this.inside(this.offset);
      if (inside !== this.offset) {
        if (elastic) this.springTo(inside, motion.speed);
        else this.moveTo(inside);
      } else if (Math.abs(motion.speed) < slowest) this.motion = null;
    } else {
      // This is the exact formula of a spring that returns without swinging. Adding up small steps instead would make the content shake
      // after a long frame.
      const way = this.offset - motion.to;
      const rush = motion.speed + stiffness * way;
      const fade = Math.exp(-stiffness * dt);
      this.offset = motion.to + (way + rush * dt) * fade;
      motion.speed = (motion.speed - stiffness * rush * dt) * fade;
      if (Math.abs(this.offset - motion.to) < 0.5 && Math.abs(motion.speed) < slowest) this.moveTo(motion.to);
    }
  }

  private inside(offset: number): number {
    return Math.max(0, Math.min(this.end, offset));
  }
}
