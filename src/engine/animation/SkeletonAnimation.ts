import { Curve } from './Curve';
import type { Picture } from './Picture';
import type { Pose } from './Pose';
import type { AnimationSource, BoneTracks } from './SkeletonSource';

/** Looks up the names in a skeleton's source: bones and slots get their numbers. */
export interface SkeletonNames {
  bone(name: string): number;
  slot(name: string): number;
  picture(name: string): Picture;
}

interface Change {
  /** The number of the bone or slot. */
  of: number;
  curve: Curve;
}

interface PictureChange {
  of: number;
  times: number[];
  pictures: (Picture | null)[];
}

/** The content of an animation. */
class Moves {
  readonly duration: number;
  readonly events: readonly string[];
  readonly eventTimes: readonly number[];

  private readonly x: Change[];
  private readonly y: Change[];
  private readonly angle: Change[];
  private readonly scaleX: Change[];
  private readonly scaleY: Change[];
  private readonly alpha: Change[] = [];
  private readonly pictures: PictureChange[] = [];

  constructor(source: AnimationSource, names: SkeletonNames) {
    // An animation that never moves also needs an end, so it lasts one frame.
    this.duration = Math.max(source.duration, 1 / 60);
    const events = [...(source.events ?? [])].sort((a, b) => a[0] - b[0]);
    this.events = events.map((event) => event[1]);
    this.eventTimes = events.map((event) => event[0]);

    const bones = Object.entries(source.bones ?? {});
    const changes = (property: keyof BoneTracks): Change[] =>
      bones.flatMap(([bone, tracks]) => {
        const keys = tracks[property];
        return keys ? [{ of: names.bone(bone), curve: new Curve(keys) }] : [];
      });
    this.x = changes('x');
    this.y = changes('y');
    this.angle = changes('angle');
    this.scaleX = changes('scaleX');
    this.scaleY = changes('scaleY');
    for (const [slot, tracks] of Object.entries(source.slots ?? {})) {
      const of = names.slot(slot);
      if (tracks.alpha) this.alpha.push({ of, curve: new Curve(tracks.alpha) });
      if (!tracks.picture) continue;
      this.pictures.push({
        of,
        times: tracks.picture.map((key) => key[0]),
        pictures: tracks.picture.map((key) => (key[1] === null ? null : names.picture(key[1]))),
      });
    }
  }

  apply(pose: Pose, time: number): void {
    for (const { of, curve } of this.x) pose.x[of] = (pose.x[of] as number) + curve.at(time);
    for (const { of, curve } of this.y) pose.y[of] = (pose.y[of] as number) + curve.at(time);
    for (const { of, curve } of this.angle) pose.angle[of] = (pose.angle[of] as number) + curve.at(time);
    for (const { of, curve } of this.scaleX) pose.scaleX[of] = (pose.scaleX[of] as number) * curve.at(time);
    for (const { of, curve } of this.scaleY) pose.scaleY[of] = (pose.scaleY[of] as number) * curve.at(time);
    for (const { of, curve } of this.alpha) pose.alpha[of] = curve.at(time);
    for (const { of, times, pictures } of this.pictures) {
      let i = times.length - 1;
      while (i >= 0 && (times[i] as number) > time + 1e-6) i--;
      if (i >= 0) pose.show(of, pictures[i] as Picture | null);
    }
  }
}

/** An animation of a skeleton. Its text is parsed when the animation is first played. */
export class SkeletonAnimation {
  private moves: Moves | null = null;

  constructor(
    readonly name: string,
    /** The number of this animation in its skeleton. */
    readonly index: number,
    /** The JSON text of an `AnimationSource`; empty after it was parsed. */
    private text: string,
    private readonly names: SkeletonNames,
  ) {}

  get duration(): number {
    return (this.moves ?? this.read()).duration;
  }

  /** The names of the events, in the order in which they happen. */
  get events(): readonly string[] {
    return (this.moves ?? this.read()).events;
  }

  get eventTimes(): readonly number[] {
    return (this.moves ?? this.read()).eventTimes;
  }

  /** Adds the animation's changes at a time to the pose. */
  apply(pose: Pose, time: number): void {
    (this.moves ?? this.read()).apply(pose, time);
  }

  private read(): Moves {
    this.moves = new Moves(JSON.parse(this.text), this.names);
    this.text = '';
    return this.moves;
  }
}
