import { Mgr } from '#common/Mgr';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import { ItemId } from '#rules/ItemId';
import { SpecialGame } from '#rules/room/SpecialGame';
import type { Room } from '../room/parts';

/** Decides whether the player's cannon may fire. It must not have expired, and the player must be able to pay for the shot. */
export class ShotGuard {
  constructor(private readonly room: Room) {}

  doShoot(points: readonly Point[]): void {
    const { bullets, seats } = this.room;
    if (!this.chkCannonExpire()) {
      // Replaces the expired cannon.
      this.room.cannon.wear();
      return;
    }
    if (!this.chkAutoCannonExpire()) {
      this.room.cannon.doAutoShoot(false);
      BagData.clearItem(ItemId.AutoFireCard);
    }
    const point = leftmost(points);
    if (!point || !bullets.chkCanShoot()) return;
    if (this.canPay() || this.canPayWithWins()) seats.doShoot('left', point);
    // While a koi still counts its win, the cannon only waits. It goes on when the win has been paid.
    else if (GameSceneData.getSpecialGameType(GameSceneData.getUserChairId()) !== SpecialGame.Koi) this.refuse();
  }

  /** What a shot costs. */
  getNeedScore(): number {
    return GameSceneData.getPaoTimes(GameSceneData.getUserChairId()) * (this.room.items.runs('double') ? 2 : 1);
  }

  /** Returns false if the cannon has expired. */
  chkCannonExpire(): boolean {
    const cannon = GameSceneData.getPaoId(GameSceneData.getUserChairId()) ?? 0;
    const row = BagData.getCannonCfg(cannon);
    return row === null || CannonData.chkIsValid(row);
  }

  /** Returns false if the card for automatic fire has expired. */
  chkAutoCannonExpire(): boolean {
    return BagData.getItemById(ItemId.AutoFireCard) === undefined || BagData.chkItemValid(ItemId.AutoFireCard);
  }

  private canPay(): boolean {
    const own = GameSceneData.getUserChairId();
    // The shots of the laser and the rocket are free.
    if (this.room.seats.isjgping || GameSceneData.getRocketSwitch()) return true;
    const purse = GameSceneData.isTimeTemple() ? GameSceneData.getPlayerTimeBulletCnt(own) : GameSceneData.getPlayerScore(own);
    return purse >= this.getNeedScore();
  }

  /** Pays all wins that are still being shown, then checks again. Only then the player counts as bankrupt. */
  private canPayWithWins(): boolean {
    const own = GameSceneData.getUserChairId();
    if (own !== null) this.room.ledger.payAll(own);
    return this.canPay();
  }

  /** Pauses the cannon and opens a window that helps the player. */
  private refuse(): void {
    this.room.cannon.doAutoShoot(false);
    this.room.cannon.setAutoPause(true);
    this.room.shooting.notEnoughBullets = true;
    if (GameSceneData.isTimeTemple()) Mgr.showWin1('Win1TimeChange');
    else if (!Mgr.getWin1()) Mgr.showWin1('Win1BreakBag');
  }
}

/** Returns the point at which the cannon aims. Of two fingers, the left one counts. With more fingers, the cannon doesn't aim. */
export function leftmost(points: readonly Point[]): Point | undefined {
  const [one, two] = points;
  return points.length > 2 ? undefined : one && two && two.x < one.x ? two : one;
}
