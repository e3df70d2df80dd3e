import { scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { AudioManager } from '#GameUtils/AudioManager';
import { AmountWindow } from './AmountWindow';

/** The window "Get rich!" for great wins of the dragon palace and the wheels. */
export class Win3AlertFadaCai extends AmountWindow {
  readonly spine!: Skeleton;

  /** With any `variant`, the show for the greatest wins plays. `done` is called when the window has closed. */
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
