import { GameSceneData } from '#data/room/GameSceneData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { Seats } from './parts';

const { addPlayerScore, subPlayerScore, addPlayerTimeBulletCnt, subPlayerTimeBulletCnt } = GameSceneData;

/** Money that only its owner's client knew of, by the kind of report. */
const balances: Readonly<Record<number, (chair: number, amount: number) => void>> = {
  [AutoDefine.Charge]: addPlayerScore,
  [AutoDefine.Jiujijin]: addPlayerScore,
  [AutoDefine.AwardPool]: addPlayerScore,
  [AutoDefine.doubleEgg]: addPlayerScore,
  [AutoDefine.SubScore]: subPlayerScore,
  [AutoDefine.AddTimeBullet]: addPlayerTimeBulletCnt,
  [AutoDefine.SubTimeBullet]: subPlayerTimeBulletCnt,
};

/** Takes what the seats tell each other through the server. The sender hears it too, and has changed its own balance already. */
export function onSeatReport(seats: Seats, { Type = 0, SubType: amount = 0, ChairID = 0 }: ResponseOf<'RedundantResp'>): void {
  if (Type === AutoDefine.CiTun) LNotificationCenter.postNotification(NotifyKey.ON_CITUN_CHANGESCORE, amount, ChairID);
  const change = balances[Type];
  if (!change || amount <= 0 || GameSceneData.isOwnChair(ChairID)) return;
  change(ChairID, amount);
  seats.onUserDataRefresh();
}
