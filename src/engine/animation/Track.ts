import { report } from '../report';
import { Playhead } from './Playhead';
import type { SkeletonAnimation } from './SkeletonAnimation';
import type { SkeletonData } from './SkeletonData';

/** One animation that was asked for, as its listeners get to know it. */
export class TrackEntry {
  /** None until the skeleton's data has arrived. */
  clip: SkeletonAnimation | null = null;
  head: Playhead | null = null;
  /** It has come to its end and holds its last pose. */
  over = false;

  constructor(
    readonly animation: string,
    readonly loop: boolean,
    readonly track: number,
    /** Seconds to wait after the end of the one before. */
    public delay = 0,
  ) {}

  /** Seconds into the current pass. */
  get time(): number {
    return this.head?.time ?? 0;
  }

  /** False, with a report, when the skeleton has no such animation. */
  bind(data: SkeletonData): boolean {
    this.clip = data.animations.get(this.animation) ?? null;
    if (!this.clip) {
      report(new Error(`no animation "${this.animation}"`), 'skeleton');
      return false;
    }
    this.head = new Playhead(this.clip.duration, this.loop, this.clip.eventTimes);
    return true;
  }
}

/** Hears what happens on a track. */
export interface TrackListener {
  event(entry: TrackEntry, name: string): void;
  passed(entry: TrackEntry): void;
  /** False once a listener has paused, hidden or destroyed the whole. */
  mayGoOn(): boolean;
}

/** An animation that plays and those that wait behind it. */
export class Track {
  current: TrackEntry | null = null;
  queue: TrackEntry[] = [];

  constructor(
    readonly number: number,
    private readonly listener: TrackListener,
  ) {}

  /** Nothing of it will move. */
  get rests(): boolean {
    return (!this.current || this.current.over) && this.queue.length === 0;
  }

  play(entry: TrackEntry | null): void {
    this.current = entry;
    this.queue = [];
  }

  /** The data has arrived: what was asked before begins, or is dropped if there is no such animation. */
  bind(data: SkeletonData): void {
    if (this.current && !this.current.bind(data)) this.current = null;
    this.queue = this.queue.filter((entry) => entry.bind(data));
  }

  /** Goes on by a step of any length and tells everything that happens in it, in order. */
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
        // A loop makes room for the one that waits at the end of its pass.
        if (this.queue.length > 0) entry.over = true;
      }
      // What a listener has started begins with the next step.
      if (this.current !== entry) return;
    }
  }
}
