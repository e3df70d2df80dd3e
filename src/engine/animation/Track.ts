import { report } from '../report';
import { Playhead } from './Playhead';
import type { SkeletonAnimation } from './SkeletonAnimation';
import type { SkeletonData } from './SkeletonData';

/** An animation that was started or queued. Listeners get it, too. */
export class TrackEntry {
  /** Null until the skeleton's data is loaded. */
  clip: SkeletonAnimation | null = null;
  head: Playhead | null = null;
  /** Whether the animation has ended. The skeleton then stays in its last pose. */
  over = false;

  constructor(
    readonly animation: string,
    readonly loop: boolean,
    readonly track: number,
    /** Seconds to wait after the end of the previous animation. */
    public delay = 0,
  ) {}

  /** Seconds since the start of the current pass. */
  get time(): number {
    return this.head?.time ?? 0;
  }

  /** Finds the animation in the data. If it isn't there, reports an error and returns false. */
  bind(data: SkeletonData): boolean {
    this.clip = data.animations.get(this.animation) ?? null;
    if (!this.clip) {
      report(new Error(`the skeleton has no animation "${this.animation}"`), 'skeleton');
      return false;
    }
    this.head = new Playhead(this.clip.duration, this.loop, this.clip.eventTimes);
    return true;
  }
}

/** Gets everything that happens on a track. */
export interface TrackListener {
  event(entry: TrackEntry, name: string): void;
  passed(entry: TrackEntry): void;
  /** Returns false after a listener has paused, hidden or destroyed the skeleton. */
  mayGoOn(): boolean;
}

/** The animation that is playing, and those that are queued after it. */
export class Track {
  current: TrackEntry | null = null;
  queue: TrackEntry[] = [];

  constructor(
    readonly number: number,
    private readonly listener: TrackListener,
  ) {}

  /** Whether the track has nothing left to play. */
  get rests(): boolean {
    return (!this.current || this.current.over) && this.queue.length === 0;
  }

  play(entry: TrackEntry | null): void {
    this.current = entry;
    this.queue = [];
  }

  /**
   * Called when the skeleton's data is loaded. Animations that were asked for before begin now; those that the data doesn't have are
   * dropped.
   */
  bind(data: SkeletonData): void {
    if (this.current && !this.current.bind(data)) this.current = null;
    this.queue = this.queue.filter((entry) => entry.bind(data));
  }

  /** Moves on by a step of any length, and reports everything that happens in it, in order. */
  advance(dt: number): void {
    let rest = dt;
    while (this.listener.mayGoOn()) {
      const entry = this.current;
      if (!entry || entry.over) {
        const next = this.queue[0];
        if (!next) return;
        if (next.delay > rest) {
          next.delay -= rest;
          return;
        }
        rest -= next.delay;
        this.queue.shift();
        this.current = next;
        continue;
      }
      const { clip, head } = entry;
      if (!clip || !head) return;
      const happened = head.run(rest);
      rest = head.rest;
      if (happened === Playhead.nothing) return;
      if (happened !== Playhead.end) this.listener.event(entry, clip.events[happened] as string);
      else {
        entry.over = !entry.loop;
        this.listener.passed(entry);
        // If another animation is queued, a loop ends after its current pass.
        if (this.queue.length > 0) entry.over = true;
      }
      // An animation that a listener has started begins with the next step.
      if (this.current !== entry) return;
    }
  }
}
