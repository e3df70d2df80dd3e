import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { AmountWindow } from './AmountWindow';

/** The window for the gold of a caught pirate. */
export class Win3AlertHaidaoCatch extends AmountWindow {
  /** The pirate's treasure. It bursts out a little later. */
  readonly ani1!: Node;

  init(amount: number, done: (() => void) | null = null): void {
    this.afterwards(done);
    this.roll(amount, 2, () => this.scheduleOnce(this.close, 2.5));
  }

  override onEnable(): void {
    AudioManager.sound(AudioManager.GAME_SFX.haidaocatch);
    this.scheduleOnce(() => {
      this.ani1.active = true;
    }, 0.8);
  }

  override onDisable(): void {
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
  }
}
