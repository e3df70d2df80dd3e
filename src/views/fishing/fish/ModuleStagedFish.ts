import { ModuleSpineFish } from './ModuleSpineFish';

/** A boss that is fought in stages. Nothing hits it while it shows how one leads to the next. */
export abstract class ModuleStagedFish extends ModuleSpineFish {
  private next: (() => void) | null = null;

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
      this.picture.addAnimation(0, name);
      seconds += this.picture.data?.animations.get(name)?.duration ?? 0;
    }
    return seconds;
  }

  private readonly stand = (): void => {
    if (!this.isLive) return;
    this.inVisible = false;
    this.next?.();
  };
}
