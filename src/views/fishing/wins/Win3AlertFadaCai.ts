import { scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { AudioManager } from '#GameUtils/AudioManager';
import { AmountWindow } from './AmountWindow';

/** "Get rich!", for the great wins of the dragon palace and the wheels. */
export class Win3AlertFadaCai extends AmountWindow {
  readonly spine!: Skeleton;

  /** A variant of any kind chooses the show for the greatest wins. `done` is called once the window has gone. */
  init(amount: number, variant: unknown = null, done: (() => void) | null = null): void {
    const { spine } = this;
    AudioManager.sound(AudioManager.GAME_SFX.lottery_result);
    spine.timeScale = 2;
    spine.setAnimation(0, variant ? 'fadacaila2' : 'fadacaila');
    spine.node.runAction(sequence(scaleTo(0.2, 1.2), scaleTo(0.1, 1)));
    this.afterwards(done);
    this.roll(amount, 0.3, () => this.scheduleOnce(this.close, 2.5));
  }
}
