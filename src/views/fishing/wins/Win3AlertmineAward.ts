import { repeatForever, rotateBy } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { AmountWindow } from './AmountWindow';

/** The window that shows what the bomb from the plane has won. */
export class Win3AlertmineAward extends AmountWindow {
  readonly ringNode!: Node;
  /** Two sets of lamps that shine in turn. */
  readonly aniNode!: Node;
  readonly aniNode1!: Node;
  /** Two animations that play once. */
  readonly luoAni!: Skeleton;
  readonly jianAni!: Skeleton;

  init(amount: number): void {
    this.roll(amount, 0.2);
  }

  override onEnable(): void {
    AudioManager.sound(AudioManager.GAME_SFX.diaoluo);
    this.ringNode.runAction(repeatForever(rotateBy(0.5, 60)));
    this.shineInTurn(this.aniNode, this.aniNode1);
    for (const once of [this.luoAni, this.jianAni]) once.onEnd = () => once.node.destroy();
    this.scheduleOnce(this.close, 4);
  }

  override onDisable(): void {
    LNotificationCenter.postNotification(G.NotifyKey.ON_RESUME_AUTO_UNLOCK_CANNON);
  }
}
