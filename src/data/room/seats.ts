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

// For an empty chair, these functions return 0 or "", and changes do nothing.

/** The player's diamonds and level before their latest change. */
const before: { Diamond?: number; Level?: number } = {};

/** The player's own chair, or null before they have one. */
export function getUserChairId(): number | null {
  return getUserChairIdByUserID(PlayerRecord.UserID());
}

export function getUserChairIdByUserID(userId: number): number | null {
  return state.players.find((player) => player?.UserID === userId)?.ChairID ?? null;
}

/** Without a chair, it is about chair 0: some servers leave out numbers that are 0. */
export function isOwnChair(chair: Chair = 0): boolean {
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

/** Returns a function that sets a value at a seat. If it is the player's own seat, the account is changed, too. */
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
/** Some awards add tickets to the player's account and not to their seat, so their own tickets are counted there. */
export function addPlayerLottery(chair: Chair, change: number): void {
  const held = isOwnChair(chair) ? PlayerRecord.Lottery() : (getPlayerData(chair)?.Lottery ?? 0);
  updatePlayerLottery(chair, held + change);
}
export const updatePlayerLevel = set('Level', PlayerRecord.setLevel);
export const updatePlayerVipLevel = set('VipLevel', PlayerRecord.setVipLevel);
/** Points in the hunters' rooms. */
export const updatePlayerHunter = set('Hunter', PlayerRecord.setHunterInfo);
export const addPlayerHunter = add('Hunter', updatePlayerHunter, 1);
/** Bullets in the time temple. */
export const updatePlayerTimeBulletCnt = set('TimeBulletCnt', PlayerRecord.setTempleBulletCnt);
export const addPlayerTimeBulletCnt = add('TimeBulletCnt', updatePlayerTimeBulletCnt, 1);
export const subPlayerTimeBulletCnt = add('TimeBulletCnt', updatePlayerTimeBulletCnt, -1);

/** Sets what a chair can shoot with, as the server sends it: gold, or bullets in the time temple. */
export function setBalance(chair: Chair, balance: number): void {
  if (isTimeTemple()) updatePlayerTimeBulletCnt(chair, balance);
  else updatePlayerScore(chair, balance);
}

/** The functions that add the items 0 to 2. */
const purses = [addPlayerScore, addPlayerDiamond, addPlayerLottery];

/** Adds gold (0), diamonds (1) or tickets (2) to a seat. Other items don't belong to a seat. */
export function addPlayerInfos(chair: Chair, item: number, count: number): void {
  const purse = purses[item];
  if (!purse) return;
  purse(chair, count);
  LNotificationCenter.postNotification(NotifyKey.ON_MATCH_BOSS_REFRESH);
}

/** Does the same, and tells the other players at the table about the gold. */
export function addPlayerInfosWithPandora(chair: Chair, item: number, count: number): void {
  if (item === ItemId.Gold) SocketMananger.send('RedundantResp', { Type: AutoDefine.AwardPool, SubType: count });
  addPlayerInfos(chair, item, count);
}

/** Adds awards from windows outside of this repository, which can be open in a room, too. */
export function onGetAwardInHall(awards: readonly AwardItem[]): void {
  if (!gamestate.chkCanSendInFishing()) return;
  const own = getUserChairId();
  for (const { ID = ItemId.Gold, Counts = 0 } of awards) addPlayerInfosWithPandora(own, ID, Counts);
}

/** Whether the latest change of the player's diamonds was an increase. */
export function fishDeadIsRewardDiamond(): boolean {
  return getPlayerDiamond(getUserChairId()) > (before.Diamond ?? Infinity);
}

/** Whether the player has reached a new level. Returns true only once for each level. */
export function fishDeadIsLevelUp(): boolean {
  const isUp = getPlayerLevel(getUserChairId()) > (before.Level ?? Infinity);
  if (isUp) delete before.Level;
  return isUp;
}
