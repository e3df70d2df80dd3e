import { CannonData } from '#data/CannonData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { SocketMananger } from '#network/socket/SocketMananger';
import { packCannonWing } from '#rules/cannonWing';
import type { Follower } from './Followers';

/** Why it rests while a hero whom the player has beaten strikes: the player is told when trying to fire. */
export const heroStrikes = 'a hero strikes';

/** It rests below windows, which nobody need wait for. */
export const windowOpen = 'a window';
const shared = 'shared';

/** When the player's cannon fires by itself, when it rests, and which one it is. */
export class OwnCannon implements Follower {
  isAutoShoot = false;
  /** Why it rests. Each reason is held by whoever gave it. */
  private readonly pauses = new Set<symbol>();
  /** The reason that everybody may give and take away. */
  private shared: (() => void) | null = null;

  get isPaused(): boolean {
    return this.pauses.size > 0;
  }

  /** A game or a show holds it, and not only a window that is open. */
  get isHeld(): boolean {
    return [...this.pauses].some(({ description }) => description !== windowOpen && description !== shared);
  }

  /** The reason is for whoever looks for a cannon that doesn't fire. What is returned gives it up. */
  pause(reason: string): () => void {
    const held = Symbol(reason);
    this.pauses.add(held);
    return () => this.pauses.delete(held);
  }

  /** A hero whom the player has beaten strikes, and holds it. */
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

  /** Asks for the cannon and wings that the player wears, or what may still be worn of them. */
  wear(): void {
    const cannon = CannonData.curPaochkIsValid() ? CannonData.getPaoId() : CannonData.vipCannon();
    const wing = CannonData.getWingId();
    const isWinged = CannonData.chkIsValid(CannonData.getWingCfg(wing));
    SocketMananger.send('ChangeBulletType', { BulletType: packCannonWing(cannon, isWinged ? wing : null) });
  }

  /** Whoever held a reason has gone. */
  begins(): void {
    this.pauses.clear();
    this.shared = null;
    this.isAutoShoot = false;
  }
}
