import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { empty } from '#GameUtils/values';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { AwardItem } from '#rules/AwardItem';
import { ItemId } from '#rules/ItemId';
import { AutoDefine } from '#rules/room/AutoDefine';
import { PlayerRecord } from '../PlayerRecord';
import { isTimeTemple } from './kinds';
import { type Chair, type SeatPlayerInfo, state } from './state';

// Where nobody sits, questions are answered with 0 or "", and changes do nothing.

/** What the player had before the last news of it. */
const before: { Diamond?: number; Level?: number } = {};

/** The own chair; null before the player has one. */
export function getUserChairId(): number | null {
  return getUserChairIdByUserID(PlayerRecord.UserID());
}

export function getUserChairIdByUserID(userId: number): number | null {
  return state.players.find((player) => player?.UserID === userId)?.ChairID ?? null;
}

export function isOwnChair(chair: Chair): boolean {
  return getPlayerData(chair)?.UserID === PlayerRecord.UserID();
}

export function getPlayerData(chair: Chair): SeatPlayerInfo | null {
  return state.players[chair ?? -1] ?? null;
}

export function getPlayerAttributeByField<Field extends keyof SeatPlayerInfo>(
  chair: Chair,
  field: Field,
): NonNullable<SeatPlayerInfo[Field]> | 0 {
  const value = getPlayerData(chair)?.[field];
  return empty(value) ? 0 : (value as NonNullable<SeatPlayerInfo[Field]>);
}

export function updatePlayerAttributeByField<Field extends keyof SeatPlayerInfo>(
  chair: Chair,
  field: Field,
  value: SeatPlayerInfo[Field],
): void {
  const player = getPlayerData(chair);
  if (player) player[field] = value;
}

export const getPlayerName = (chair: Chair): string => getPlayerData(chair)?.NickName ?? '';
export const getPlayerUserId = (chair: Chair): number => getPlayerData(chair)?.UserID ?? 0;
export const getPlayerLevel = (chair: Chair): number => getPlayerData(chair)?.Level ?? 0;
export const getPlayerVipLevel = (chair: Chair): number => getPlayerData(chair)?.VipLevel ?? 0;
export const getPlayerScore = (chair: Chair): number => getPlayerData(chair)?.Score ?? 0;
export const getPlayerDiamond = (chair: Chair): number => getPlayerData(chair)?.Diamond ?? 0;
export const getPlayerTimeBulletCnt = (chair: Chair): number => getPlayerData(chair)?.TimeBulletCnt ?? 0;

type Figure = 'Score' | 'Diamond' | 'Lottery' | 'Level' | 'VipLevel' | 'Hunter' | 'TimeBulletCnt';

/** Sets a figure of a seat, and of the account when the seat is the player's own. */
const set = (figure: Figure, setOwn: (value: number) => void) => (chair: Chair, value: number) => {
  const player = getPlayerData(chair);
  if (!player) return;
  const isOwn = isOwnChair(chair);
  if (isOwn && (figure === 'Diamond' || figure === 'Level')) before[figure] = player[figure];
  player[figure] = value;
  if (isOwn) setOwn(value);
};
const add = (figure: Figure, update: ReturnType<typeof set>, sign: 1 | -1) => (chair: Chair, change: number) =>
  update(chair, (getPlayerData(chair)?.[figure] ?? 0) + sign * change);

/** Gold. */
export const updatePlayerScore = set('Score', PlayerRecord.setScore);
export const addPlayerScore = add('Score', updatePlayerScore, 1);
export const subPlayerScore = add('Score', updatePlayerScore, -1);
export const updatePlayerDiamond = set('Diamond', PlayerRecord.setDiamond);
export const addPlayerDiamond = add('Diamond', updatePlayerDiamond, 1);
/** Lottery tickets. */
export const updatePlayerLottery = set('Lottery', (tickets) => PlayerRecord.setLottery(tickets));
export const addPlayerLottery = add('Lottery', updatePlayerLottery, 1);
export const updatePlayerLevel = set('Level', PlayerRecord.setLevel);
export const updatePlayerVipLevel = set('VipLevel', PlayerRecord.setVipLevel);
/** Points of the hunters' rooms. */
export const updatePlayerHunter = set('Hunter', PlayerRecord.setHunterInfo);
export const addPlayerHunter = add('Hunter', updatePlayerHunter, 1);
/** Bullets of the time temple. */
export const updatePlayerTimeBulletCnt = set('TimeBulletCnt', PlayerRecord.setTempleBulletCnt);
export const addPlayerTimeBulletCnt = add('TimeBulletCnt', updatePlayerTimeBulletCnt, 1);
export const subPlayerTimeBulletCnt = add('TimeBulletCnt', updatePlayerTimeBulletCnt, -1);

/** What the chair has to shoot with, as the server tells it. */
export function setBalance(chair: Chair, balance: number): void {
  if (isTimeTemple()) updatePlayerTimeBulletCnt(chair, balance);
  else updatePlayerScore(chair, balance);
}

/** What the items 0 to 2 add to. */
const purses = [addPlayerScore, addPlayerDiamond, addPlayerLottery];

/** An award of gold (0), diamonds (1) or tickets (2). Other items don't belong to a seat. */
export function addPlayerInfos(chair: Chair, item: number, count: number): void {
  const purse = purses[item];
  if (!purse) return;
  purse(chair, count);
  LNotificationCenter.postNotification(NotifyKey.ON_MATCH_BOSS_REFRESH);
}

/** The same, and the other seats learn of the gold. */
export function addPlayerInfosWithPandora(chair: Chair, item: number, count: number): void {
  if (item === ItemId.Gold) SocketMananger.send('RedundantResp', { Type: AutoDefine.AwardPool, SubType: count });
  addPlayerInfos(chair, item, count);
}

/** Awards of windows outside that can open in a room as well. */
export function onGetAwardInHall(awards: readonly AwardItem[]): void {
  if (!gamestate.chkCanSendInFishing()) return;
  const own = getUserChairId();
  for (const { ID = ItemId.Gold, Counts = 0 } of awards) addPlayerInfosWithPandora(own, ID, Counts);
}

/** The last news of the own diamonds told of more than before. */
export function fishDeadIsRewardDiamond(): boolean {
  return getPlayerDiamond(getUserChairId()) > (before.Diamond ?? Infinity);
}

/** The player has reached a new level. It is told once. */
export function fishDeadIsLevelUp(): boolean {
  const isUp = getPlayerLevel(getUserChairId()) > (before.Level ?? Infinity);
  if (isUp) delete before.Level;
  return isUp;
}
