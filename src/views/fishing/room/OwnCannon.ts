import { CannonData } from '#data/CannonData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { SocketMananger } from '#network/socket/SocketMananger';
import { packCannonWing } from '#rules/cannonWing';
import type { Follower } from './Followers';

/** The reason for a pause while a beaten hero strikes for the player, who is told so when trying to fire. */
export const heroStrikes = 'a hero strikes';

/** The reason for a pause while a window is open. */
export const windowOpen = 'a window';
const shared = 'shared';

/** The player's own cannon: which one it is, whether it fires automatically, and why it is paused. */
export class OwnCannon implements Follower {
  isAutoShoot = false;
  /** The reasons for which it is paused. Whoever has given a reason must take it back. */
  private readonly pauses = new Set<symbol>();
  /** Takes back the one reason that anybody may set and clear. */
  private shared: (() => void) | null = null;

  get isPaused(): boolean {
    return this.pauses.size > 0;
  }

  /** Whether a game or a show has paused it, and not only an open window. */
  get isHeld(): boolean {
    return [...this.pauses].some(({ description }) => description !== windowOpen && description !== shared);
  }

  /** Pauses it until the returned function is called. The reason helps to find out why a cannon doesn't fire. */
  pause(reason: string): () => void {
    const held = Symbol(reason);
    this.pauses.add(held);
    return () => this.pauses.delete(held);
  }

  /** Whether it is paused because a beaten hero strikes for the player. */
  get plotBossState(): boolean {
    return this.restsFor(heroStrikes);
  }

  private restsFor(reason: string): boolean {
    for (const { description } of this.pauses) if (description === reason) return true;
    return false;
  }

  setAutoPause(on: boolean): void {
    this.shared?.();
    this.shared = on ? this.pause(shared) : null;
  }

  doAutoShoot(on: boolean): void {
    this.isAutoShoot = on;
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTOSHOOT_CHANGE, on);
  }

  /** Puts on the player's cannon and wings. Those whose time is over are left out. */
  wear(): void {
    const cannon = CannonData.curPaochkIsValid() ? CannonData.getPaoId() : CannonData.vipCannon();
    const wing = CannonData.getWingId();
    const isWinged = CannonData.chkIsValid(CannonData.getWingCfg(wing));
    SocketMananger.send('ChangeBulletType', { BulletType: packCannonWing(cannon, isWinged ? wing : null) });
  }

  /** Nothing that has paused it is there any more. */
  begins(): void {
    this.pauses.clear();
    this.shared = null;
    this.isAutoShoot = false;
  }
}
