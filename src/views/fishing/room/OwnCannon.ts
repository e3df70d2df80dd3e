import { CannonData } from '#data/CannonData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { SocketMananger } from '#network/socket/SocketMananger';
import { packCannonWing } from '#rules/cannonWing';
import type { Follower } from './Followers';

/** The reason for a pause while a beaten hero strikes for the player. Players who try to fire see a text about it. */
export const heroStrikes = 'a hero strikes';

/** The reason for a pause while a window is open. */
export const windowOpen = 'a window';
/** The reason for the pause that all parts share. */
const shared = 'shared';

/** The player's own cannon: which one it is, whether it fires automatically, and why it is paused. */
export class OwnCannon implements Follower {
  isAutoShoot = false;
  /** The reasons for which the cannon is paused. The code that has added a reason must remove it. */
  private readonly pauses = new Set<symbol>();
  /** Ends the shared pause. Null while there is none. */
  private endShared: (() => void) | null = null;

  get isPaused(): boolean {
    return this.pauses.size > 0;
  }

  /** Whether a game or a show has paused the cannon, and not just an open window. */
  get isHeld(): boolean {
    return [...this.pauses].some(({ description }) => description !== windowOpen && description !== shared);
  }

  /** Pauses the cannon until the returned function is called. The reason helps to find out why a cannon doesn't fire. */
  pause(reason: string): () => void {
    const held = Symbol(reason);
    this.pauses.add(held);
    return () => this.pauses.delete(held);
  }

  /** Whether the cannon is paused because a beaten hero strikes for the player. */
  get plotBossState(): boolean {
    for (const { description } of this.pauses) if (description === heroStrikes) return true;
    return false;
  }

  /** Starts or ends the pause that all parts share. It also ends when all windows have closed. */
  setAutoPause(on: boolean): void {
    this.endShared?.();
    this.endShared = on ? this.pause(shared) : null;
  }

  doAutoShoot(on: boolean): void {
    this.isAutoShoot = on;
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTOSHOOT_CHANGE, on);
  }

  /** Tells the server which cannon and wings the player uses. Expired ones are left out. */
  wear(): void {
    const cannon = CannonData.curPaochkIsValid() ? CannonData.getPaoId() : CannonData.vipCannon();
    const wing = CannonData.getWingId();
    const isWinged = CannonData.chkIsValid(CannonData.getWingCfg(wing));
    SocketMananger.send('ChangeBulletType', { BulletType: packCannonWing(cannon, isWinged ? wing : null) });
  }

  /** Ends all pauses, because a new scene contains nothing that has paused the cannon. */
  begins(): void {
    this.pauses.clear();
    this.endShared = null;
    this.isAutoShoot = false;
  }
}
