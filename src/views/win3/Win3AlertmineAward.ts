/*
 * Shows a won amount amid a turning ring, blinking lamps and two animations, then closes by
 * itself. The caller passes the amount to init, while onEnable starts the effects and the timer
 * for closing. The notification is posted from onDisable, so it goes out however the window
 * disappears.
 */
import { repeatForever, rotateBy } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import { AudioManager } from '../../GameUtils/AudioManager';
import { G } from '../../GameUtils/G';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { AmountWindow } from './AmountWindow';

/** What the bomber plane has blown out of the sea. */
export class Win3AlertmineAward extends AmountWindow {
  ringNode: Node | null = null;
  /** Two sets of lamps that shine in turn. */
  aniNode: Node | null = null;
  aniNode1: Node | null = null;
  /** Both are seen once. */
  luoAni: Skeleton | null = null;
  jianAni: Skeleton | null = null;

  init(amount: number): void {
    this.roll(amount, 0.2);
  }

  override onEnable(): void {
    AudioManager.sound(AudioManager.GAME_SFX.diaoluo);
    this.ringNode?.runAction(repeatForever(rotateBy(0.5, 60)));
    this.schedule(this.blink, 0.2);
    // Each animation removes its own node when it ends. Either may be absent.
    for (const once of [this.luoAni, this.jianAni]) if (once) once.onEnd = () => once.node.destroy();
    this.scheduleOnce(this.close, 4);
  }

  override onDisable(): void {
    LNotificationCenter.postNotification(G.NotifyKey.ON_RESUME_AUTO_UNLOCK_CANNON);
  }

  /**
   * Flips each set on its own, so they take turns only if one starts active and the other
   * inactive.
   */
  private readonly blink = (): void => {
    for (const lamps of [this.aniNode, this.aniNode1]) if (lamps) lamps.active = !lamps.active;
  };
}
