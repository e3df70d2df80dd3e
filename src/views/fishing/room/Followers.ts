import { guarded, reportOnce } from '#engine/report';
import type { SceneType } from './Scenery';

/** Events at the table that a part of the room can follow, with `room.follow`. */
export interface Follower {
  /** A new scene begins, and everything of the old one must end. */
  begins?(): void;
  /** The whole table goes to another sea. Only fish of the `retained` kinds come along. */
  changes?(sea: SceneType, retained: readonly number[]): void;
  /** The player on that chair has left the table. */
  leaves?(chair: number): void;
  /** Called in each frame, from the first scene on. */
  step?(dt: number): void;
  /** Called about once a second, for everything that can wait a little. */
  tidies?(): void;
}

/** Frames between two calls of `tidies`. */
const nowAndThen = 60;

/** Tells all followers what happens at the table. If one of them fails, the others are still told. */
export class Followers {
  /**
   * The followers in the order in which they are called in each frame. At the end of a scene the order is reversed: a layer comes before
   * the parts that use it, and ends after them.
   */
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
