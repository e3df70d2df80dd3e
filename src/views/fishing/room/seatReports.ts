import { GameSceneData } from '#data/room/GameSceneData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { Seats } from './parts';

const { addPlayerScore, subPlayerScore, addPlayerTimeBulletCnt, subPlayerTimeBulletCnt } = GameSceneData;

/** How a report changes the balance of another seat. Only that player's own client knows about this money. */
const balances: Readonly<Record<number, (chair: number, amount: number) => void>> = {
  [AutoDefine.Charge]: addPlayerScore,
  [AutoDefine.Jiujijin]: addPlayerScore,
  [AutoDefine.AwardPool]: addPlayerScore,
  [AutoDefine.doubleEgg]: addPlayerScore,
  [AutoDefine.SubScore]: subPlayerScore,
  [AutoDefine.AddTimeBullet]: addPlayerTimeBulletCnt,
  [AutoDefine.SubTimeBullet]: subPlayerTimeBulletCnt,
};

/**
 * Handles the reports that clients send to each other through the server. The sender also receives its own report, but has already changed
 * its balance.
 */
export function onSeatReport(seats: Seats, { Type = 0, SubType: amount = 0, ChairID = 0 }: ResponseOf<'RedundantResp'>): void {
  if (Type === AutoDefine.CiTun) LNotificationCenter.postNotification(NotifyKey.ON_CITUN_CHANGESCORE, amount, ChairID);
  const change = balances[Type];
  if (!change || amount <= 0 || GameSceneData.isOwnChair(ChairID)) return;
  change(ChairID, amount);
  seats.onUserDataRefresh();
}
