import { call, delay, fadeOut, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { AmountWindow } from './AmountWindow';

/** Seconds between the end of the counting and the call of `endCall`. */
const goesOnAfter = 3;
/** Seconds after which the window closes even if an animation couldn't be loaded. */
const longest = 8;

/** The window for a golden pig's gold. It has three animations above each other, which fade when the last one has ended. */
export class Win3AlertWellBeing extends AmountWindow {
  readonly ani!: Skeleton;
  readonly ani1!: Skeleton;
  readonly ani2!: Skeleton;

  init(amount: number, endCall: (() => void) | null = null): void {
    const goOn = this.afterwards(endCall);
    this.roll(amount, 0.3, () => this.scheduleOnce(goOn, goesOnAfter));
  }

  override onEnable(): void {
    const { ani1, ani2 } = this;
    this.scheduleOnce(() => show(ani1), 0.5);
    this.scheduleOnce(() => show(ani2), 1.5);
    ani2.onEnd = () => this.fade();
    this.scheduleOnce(this.close, longest);
  }

  override onDisable(): void {
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
  }

  private fade(): void {
    const { ani, ani1, ani2 } = this;
    ani2.node.runAction(fadeOut(1));
    ani1.node.runAction(sequence(delay(0.5), fadeOut(1)));
    ani.node.runAction(sequence(delay(2), fadeOut(0.3), call(this.close)));
  }
}

function show(skeleton: Skeleton): void {
  skeleton.node.active = true;
}
