import type { GameCplConvertInfoResp, PlayerBuffInfo } from '#cache/proto/schema';
import { timeStampToYYMMDD } from '#GameUtils/dates';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { ItemId } from '#rules/ItemId';
import { PlayerRecord } from '../PlayerRecord';
import { isByOrCPL, isRoom } from './kinds';
import { getPayMentType } from './offers';
import { getUserChairId } from './seats';
import { type Chair, state } from './state';

/**
 * For each gift of the black tortoise: the storage key for the day on which it was bought, and the buffs that it gives in the more
 * expensive rooms for the rest of that day.
 */
const tortoiseGifts = [
  { key: 'xuanwuGt2', buffs: [ItemId.FreeScatter, ItemId.ShellBreaker2] },
  { key: 'xuanwuGt1', buffs: [ItemId.ShellBreaker1] },
];

/** The buffs that players have bought, by chair and by the family of offers that the room sells. */
let bought = new Map<string, number[]>();
let gifts = new Map<number, number[]>();

/** Sets the buffs from gift packs for each chair, and forgets those that were bought in the last room. */
export function resetBuffs(list: readonly PlayerBuffInfo[] = []): void {
  bought = new Map();
  setLiBaoBuffInfo(list);
}

/** Adds a buff that a chair has bought by exchange. */
export function setExampleExchangeBuff(chair: Chair, buff: number): void {
  if (!state.scene) return;
  const buffs = bought.get(keyOf(chair)) ?? [];
  if (buffs.includes(buff)) return;
  bought.set(keyOf(chair), [...buffs, buff]);
  LNotificationCenter.postNotification(NotifyKey.ON_CRAB_BUFFER);
}

/** The buffs that the exchanges of the second and the third room sell for one day. */
const dayBuffs = [10156, 10157, 10158, 10159, ItemId.FreeLock, ItemId.FreeRage, ItemId.Blessing, ItemId.GreatBlessing];

/** Takes over which of these buffs the player has bought today. Those of yesterday end. */
export function takeDayBuffs({ DayInfo }: Pick<GameCplConvertInfoResp, 'DayInfo'>): void {
  const chair = getUserChairId();
  for (const { CfgTimes = 0, LeftTimes = 0, GetProp } of DayInfo) {
    const buff = GetProp?.ID ?? 0;
    if (!dayBuffs.includes(buff)) continue;
    if (CfgTimes > LeftTimes) setExampleExchangeBuff(chair, buff);
    else endExchangeBuff(chair, buff);
  }
}

function endExchangeBuff(chair: Chair, buff: number): void {
  const buffs = bought.get(keyOf(chair)) ?? [];
  if (!buffs.includes(buff)) return;
  bought.set(
    keyOf(chair),
    buffs.filter((one) => one !== buff),
  );
  LNotificationCenter.postNotification(NotifyKey.ON_CRAB_BUFFER);
}

export function getExampleExchangeBuff(chair: Chair): number[] {
  const hasExchange = isByOrCPL() || isRoom('hunter') || isRoom('captain');
  return (hasExchange && bought.get(keyOf(chair))) || [];
}

/** Sets the buffs from gift packs for each chair. */
export function setLiBaoBuffInfo(list: readonly PlayerBuffInfo[]): void {
  gifts = new Map(list.map(({ ChairID = 0, BuffID }) => [ChairID, BuffID]));
  LNotificationCenter.postNotification(NotifyKey.ON_CRAB_BUFFER);
}

export function addLiBaoBuffInfo({ ChairID = 0, BuffID }: PlayerBuffInfo): void {
  gifts.set(ChairID, [...getLiBaoBuffInfo(ChairID), ...BuffID]);
  LNotificationCenter.postNotification(NotifyKey.ON_CRAB_BUFFER);
}

export function getLiBaoBuffInfo(chair: Chair): number[] {
  return gifts.get(chair ?? -1) ?? [];
}

/** Gives the player's seat the buffs of the tortoise's gifts that were bought today, and ends those of yesterday. */
export function restoreTortoiseGifts(): void {
  if ((state.room?.Level ?? 0) < 3) return;
  const today = timeStampToYYMMDD(GlobalTimer.getServerTimeM());
  for (const { key, buffs } of tortoiseGifts) {
    const change = LS.get(key + PlayerRecord.UserID()) === today ? setExampleExchangeBuff : endExchangeBuff;
    for (const buff of buffs) change(getUserChairId(), buff);
  }
}

function keyOf(chair: Chair): string {
  return `${chair} ${getPayMentType()}`;
}
