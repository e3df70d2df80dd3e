import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { ModuleSpineFish } from '../ModuleSpineFish';

/** A boss that is fought in stages. Nothing hits it while it shows how one leads to the next. */
export abstract class ModuleStagedFish extends ModuleSpineFish {
  /** The server's types of it, where it tells of a change. */
  protected abstract readonly roles: readonly number[];
  private next: (() => void) | null = null;

  override onLoad(): void {
    observe(this, 'FishInfoChangeResp', (change) => {
      const { ID, Type = 0, LifeTime = 0 } = change.FishInfo ?? {};
      if (!this.isLive || !this.roles.includes(Type) || (ID && ID !== this.fishId)) return;
      if (LifeTime > 0) this.motion.renew(LifeTime);
      this.changes(change);
    });
  }

  /** Beaten, it strikes where it stands. */
  override strike(blow: number, chair: number, station?: number, end = false): void {
    this.motion.stop();
    super.strike(blow, chair, station, end);
  }

  /** The server has more to say of it than how long it stays. */
  protected changes(_change: ResponseOf<'FishInfoChangeResp'>): void {}

  /** Plays these one after the other, and stands again. `done` doesn't follow when something else begins before. */
  protected act(names: readonly string[], done: (() => void) | null = null): void {
    const seconds = this.playAll(names);
    if (seconds > 0) this.picture.addAnimation(0, this.look.moves.swims, true);
    this.inVisible = true;
    this.next = done;
    this.unschedule(this.stand);
    this.scheduleOnce(this.stand, seconds);
  }

  /** Answers their seconds. */
  protected playAll([first, ...further]: readonly string[]): number {
    let seconds = this.play(first);
    for (const name of further) {
      // Before its skeleton has come, a boss turns at once, and another skeleton comes in place of that one.
      if (this.secondsOf(name) > 0) this.picture.addAnimation(0, name);
      seconds += this.secondsOf(name);
    }
    return seconds;
  }

  private readonly stand = (): void => {
    if (!this.isLive) return;
    this.inVisible = false;
    this.next?.();
  };
}
