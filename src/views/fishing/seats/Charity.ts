import { Mgr } from '#common/Mgr';
import { RecodeData } from '#data/RecodeData';
import { ownPurse } from '#data/room/ownPurse';
import { clock } from '#engine/time/Clock';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { Room } from '../room/parts';

/** Seconds after which players can claim again if the server hasn't answered. */
const patience = 10;

/** Free coins for players who have none left. They can be claimed a few times a day. */
export class Charity {
  used = 0;
  total = 0;

  private claimedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly room: Room) {}

  query(): void {
    SocketMananger.send('queryCharityAwardResp', {});
  }

  onQueryCharityAwardBack({ UsedCounts = 0, TotalCounts = 0 }: ResponseOf<'queryCharityAwardResp'>): void {
    this.used = UsedCounts;
    this.total = TotalCounts;
    // Players without gold may be offered coins again.
    this.room.seats.onUserDataRefresh();
  }

  /** Claims the coins, unless an earlier claim is still waiting for its answer. */
  doCharityReq(): void {
    if (clock.now() - this.claimedAt < patience * 1000) return;
    this.claimedAt = clock.now();
    RecodeData.sendRecodeById(171);
    SocketMananger.send('CharityAwardResp', {});
  }

  onCharityAwardBack({ CharityScore = 0, UsedCounts = 0, PlusAward }: ResponseOf<'CharityAwardResp'>): void {
    this.claimedAt = Number.NEGATIVE_INFINITY;
    this.used = UsedCounts;
    if (CharityScore > 0) {
      const { high, ui } = this.room;
      const more = PlusAward?.PlusAward?.Info ?? [];
      Mgr.credit(more);
      if (more.length > 0) ui.refreshUI();
      ownPurse.addScore(CharityScore, AutoDefine.Jiujijin);
      high.playJiujijin(CharityScore);
    }
    this.room.seats.onUserDataRefresh();
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
  }
}
