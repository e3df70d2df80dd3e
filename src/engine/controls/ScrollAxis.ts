import { clock } from '../time/Clock';

/** Seconds after which a free scroll has lost most of its speed. */
const glideTime = 0.33;
/** Below this speed, in units a second, a free scroll stands still. */
const slowest = 8;
/** Stiffness of the spring that brings the content back to an end or to a page. */
const stiffness = 14;
/** How much of the finger's way counts beyond an end. */
const pull = 0.4;
/** Milliseconds of the finger's last way that decide the speed when it leaves. */
const memory = 80;

type Motion =
  | { kind: 'free'; speed: number }
  | { kind: 'spring'; speed: number; to: number }
  | { kind: 'timed'; from: number; to: number; time: number; seconds: number };

/** One direction of scrolling: how far the content has moved, and the motion that goes on without a finger. */
export class ScrollAxis {
  /** Units of the content that have left the view at its beginning; beyond 0 or the limit while it is pulled too far. */
  offset = 0;
  private end = 0;
  private motion: Motion | null = null;
  private heldSince = 0;
  private trail: { at: number; way: number }[] = [];

  /** The farthest offset. */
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

  /** Where it will come to rest, as far as that is decided. */
  get destination(): number {
    return this.motion && this.motion.kind !== 'free' ? this.motion.to : this.offset;
  }

  /** A finger is on it: nothing moves by itself. */
  hold(): void {
    this.motion = null;
    this.trail = [];
    this.heldSince = clock.now();
  }

  /** Notes how the finger moves, whether the content follows it or not. */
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

  /** Speed of the finger during its last moments. */
  get fingerSpeed(): number {
    const now = clock.now();
    const way = this.trail.reduce((sum, step) => (now - step.at < memory ? sum + step.way : sum), 0);
    return (way / Math.max(16, Math.min(memory, now - this.heldSince))) * 1000;
  }

  /** Lets it run on, back inside its ends. */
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
      // The exact course of a spring that just doesn't swing, so that a long step can't make it shake.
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
