import { guarded, reportOnce } from '#engine/report';
import type { SceneType } from './Scenery';

/** What a part of the room may want to know of the table. It says so with `room.follow`. */
export interface Follower {
  /** A new scene begins: nothing of the old one goes on. */
  begins?(): void;
  /** The server leads the whole table to another sea; fish of other kinds than these leave. */
  changes?(sea: SceneType, retained: readonly number[]): void;
  /** The player of that chair has left the table. */
  leaves?(chair: number): void;
  /** One frame, as soon as the first scene stands. */
  step?(dt: number): void;
  /** Once a second or so: what may wait a little. */
  tidies?(): void;
}

/** Frames between two looks at what may wait. */
const nowAndThen = 60;

/** Those who follow what happens to the table. One that fails stops none of the others. */
export class Followers {
  /** In the order of a frame. What lives on a layer comes before those who use it, and ends after them. */
  private readonly all: Follower[] = [];
  private frames = 0;

  readonly follow = (follower: Follower): void => {
    this.all.push(follower);
  };

  begin(): void {
    for (const one of this.all.toReversed()) guarded('scene', () => one.begins?.());
  }

  change(sea: SceneType, retained: readonly number[]): void {
    for (const one of this.all.toReversed()) guarded('change of seas', () => one.changes?.(sea, retained));
  }

  leave(chair: number): void {
    for (const one of this.all.toReversed()) guarded('end of a seat', () => one.leaves?.(chair));
  }

  step(dt: number): void {
    this.frames++;
    for (const one of this.all) {
      try {
        one.step?.(dt);
        if (this.frames % nowAndThen === 0) one.tidies?.();
      } catch (error) {
        reportOnce(one, error, 'frame of the room');
      }
    }
  }
}
