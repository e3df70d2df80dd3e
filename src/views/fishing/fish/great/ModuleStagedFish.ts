import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { ModuleSpineFish } from '../ModuleSpineFish';

/** A boss that is fought in stages. Shots fly through it while it plays the change from one stage to the next. */
export abstract class ModuleStagedFish extends ModuleSpineFish {
  /** The fish's roles in messages that announce a change. */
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

  /** When the boss is beaten, it strikes from where it stands. */
  override strike(blow: number, chair: number, station?: number, end = false): void {
    this.motion.stop();
    super.strike(blow, chair, station, end);
  }

  /** Called when the server announces a change, for whatever it says besides how long the boss stays. */
  protected changes(_change: ResponseOf<'FishInfoChangeResp'>): void {}

  /** Plays animations one after the other, then the usual one again. `done` is called at the end, unless another act has begun before. */
  protected act(names: readonly string[], done: (() => void) | null = null): void {
    const seconds = this.playAll(names);
    if (seconds > 0) this.picture.addAnimation(0, this.look.moves.swims, true);
    this.inVisible = true;
    this.next = done;
    this.unschedule(this.stand);
    this.scheduleOnce(this.stand, seconds);
  }

  /** Plays animations one after the other and returns their seconds together. */
  protected playAll([first, ...further]: readonly string[]): number {
    let seconds = this.play(first);
    for (const name of further) {
      // An animation may be missing: if the skeleton hasn't loaded yet, the boss changes at once, and another skeleton is loaded.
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
