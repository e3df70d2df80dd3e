import type { GameServiceOption } from '#cache/proto/schema';
import { getServerType } from '#cfg/serverType';
import { FuncCfg } from '#data/FuncCfg';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { SpecialGameSceneData } from '#data/room/SpecialGameSceneData';
import type { RoomInfo } from '#data/room/state';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { consoleLog } from '#GameUtils/consoleLog';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { isUsual } from '#rules/rooms';
import type { RoomRow } from '#rules/Tables';
import { alertTxt } from './overlays';
import { showViewFishing } from './places';
import { roomController } from './roomController';
import { closeWin1, closeWin2 } from './windows';

// In all tables and lists of rooms, a limit of 0 means that there is none.

/** For how many shots the player's gold should last. */
const shots = 500;
/** From this VIP level on, players may only enter "by" rooms whose server has a number below `firstOpenServer`. */
const ownRoomsVip = 2;
const firstOpenServer = 111;
/** Rooms that are entered without a cannon multiple. */
const withoutMultiple = ['temple', 'riches', 'deepsea', 'bootybay', 'jewel'];

/** The cannon multiple that suits the player's gold. If a room is given, it stays within that room's limits. */
export function getBatterCannon(kind?: string, level?: number): number {
  const affordable = Math.floor(PlayerRecord.Score() / shots);
  const best = Math.min(affordable < 10 ? 10 : unlockable(Math.max(affordable, 100)), PlayerRecord.Cannon());
  const { MinCannon, MaxCannon } = (kind && level && GameServiceOptionData.getSerConf(kind, level)) || {};
  if (MinCannon && best < MinCannon) return MinCannon;
  return MaxCannon && best > MaxCannon ? MaxCannon : best;
}

/** The room that suits a multiple, by default the one that suits the player's gold. */
export function suitedRoom(multiple = getBatterCannon()): RoomRow | null {
  const rooms = FuncCfg.findCfg('CfgStart');
  const open = rooms.filter((room) => isOpenFor(room, multiple));
  const suited = open.find(({ region: [lowest = 1, highest = 0] }) => multiple >= lowest && multiple <= highest);
  const { GameName, Level } = suited ?? open.findLast((room) => room.GameName === 'by') ?? rooms[1] ?? {};
  return GameName ? FuncCfg.getServerCfg(UserConfigData.transferGameName(GameName), Level) : null;
}

/** Enters the room that suits a multiple, by default the one that suits the player's gold. */
export function quickGame(multiple = getBatterCannon()): void {
  consoleLog('最终最优的炮倍数 = ', multiple);
  const room = suitedRoom(multiple);
  if (room) enter({ ...room, ServerID: serverOf(room) }, { BulletTimes: multiple });
  else refuse('tip_37');
}

/** Enters a room if the player may. If not, it tells them why and returns false. */
export function enterRoom(kind: string, level: number, extra?: { MatchType?: number }): boolean {
  const name = UserConfigData.transferGameName(kind);
  const server = GameServiceOptionData.getSerConf(name, level);
  const room = FuncCfg.getServerCfg(name, level);
  consoleLog(server, room);
  // The server's list has only the rooms that are open.
  if (!room || !server) return refuse('tip_37');
  if (!isRightServer(server, room)) {
    GameServiceOptionData.ossUpLoadError(`aim_${name}_${level},tuijian_${server.GameName}_${server.ServerID}`);
    return refuse('tip_37');
  }

  // A player who is in the room already may stay, even with too little gold to enter it.
  switch (isHere(server) ? null : brokenLimit(room, server)) {
    case 'MinVipLimit':
      return offerVip();
    case 'MinCannon':
      return refuse(i18nMgr._getLabel('tip_578') + room.MinCannon);
    case 'MinScoreLimit':
      return refuse('tip_41', room.MinScoreLimit);
    case 'MaxScoreLimit':
      return level === 1 ? refuse('tip_38') : refuse('tip_42', room.MaxScoreLimit);
  }

  enter(server, withoutMultiple.includes(name) ? {} : { MatchType: extra?.MatchType, BulletTimes: getBatterCannon(name, level) });
  return true;
}

export type Limit = 'MinVipLimit' | 'MinCannon' | 'MinScoreLimit' | 'MaxScoreLimit';

/** The first limit of a room that keeps the player out, or null. The server's list may have stricter limits than the table. */
export function brokenLimit(room: RoomRow, server = GameServiceOptionData.getSerConf(room.GameName, room.Level)): Limit | null {
  const [gold, cannon] = [PlayerRecord.Score(), PlayerRecord.Cannon()];
  const asksMore = (limit: Exclude<Limit, 'MaxScoreLimit'>, has: number) => Math.max(server?.[limit] ?? 0, room[limit]) > has;
  const isTooRich = [server, room].some((limits) => limits?.MaxScoreLimit && gold > limits.MaxScoreLimit);
  if (isUsual(room) && room.Level === 1 && cannon >= 100 && room.MaxScoreLimit && gold >= room.MaxScoreLimit) return 'MaxScoreLimit';
  if (asksMore('MinVipLimit', PlayerRecord.VipLevel())) return 'MinVipLimit';
  if (asksMore('MinCannon', cannon)) return 'MinCannon';
  if (asksMore('MinScoreLimit', gold)) return 'MinScoreLimit';
  return isUsual(room) && room.Level !== 1 && isTooRich ? 'MaxScoreLimit' : null;
}

const isHere = ({ ServerID }: RoomInfo): boolean =>
  roomController() !== null && GameSceneData.isInRoom() && GameSceneData.getCacheRoomInfo()?.ServerID === ServerID;

/** Enters a room. The player leaves any other room first, also the festivals' room. If they are there already, only its windows close. */
function enter(room: RoomInfo, how: { MatchType?: number | undefined; BulletTimes?: number }): void {
  if (isHere(room)) {
    for (const close of [closeWin1, closeWin2]) close();
  } else if (!roomController()) {
    SpecialGameSceneData.doLogOut(() => goTo(room, how));
  } else if (!GameSceneData.isInRoom()) {
    goTo(room, how);
  } else {
    GameSceneData.setSendExitState('enter', 1, () => goTo(room, how));
  }
}

function goTo(room: RoomInfo, how: Parameters<typeof enter>[1]): void {
  // Pop-ups that the lobby still had planned would open above the loading window.
  StepPaymentData.clearTopupQuene();
  GameSceneData.cacheRoomInfo(room);
  // An action that was planned for leaving the last room may never have happened, for example because the connection was lost. Drop it.
  GameSceneData.setSendExitState(null);
  showViewFishing({ UserID: PlayerRecord.UserID(), ServerID: room.ServerID, ...how });
}

/** Tells the player why they can't enter a room, and returns false. The text may contain amounts of gold. */
export function refuse(text: string, ...gold: number[]): false {
  alertTxt(
    text,
    gold.map((limit) => fullNumber(limit)),
  );
  return false;
}

/** Offers to recharge, which is how players reach a higher VIP level. */
function offerVip(): false {
  StepPaymentData.openRechargeShow('tip_39');
  return false;
}

/** The highest multiple on the list of unlockable ones that isn't above `multiple`. */
function unlockable(multiple: number): number {
  const steps = FuncCfg.findCfg(UserConfigData.transferCfgUnLockConnon());
  return steps.findLast((step) => step.multiple <= multiple)?.multiple ?? multiple;
}

function isOpenFor(room: RoomRow, multiple: number): boolean {
  const gold = PlayerRecord.Score();
  const { MinVipLimit, MinCannon, MaxCannon, MinScoreLimit, MaxScoreLimit } = room;
  if (MinVipLimit > PlayerRecord.VipLevel() || MinCannon > multiple) return false;
  // The player's gold matters only if the multiple is too high for the room.
  const isAbove = MaxCannon > 0 && multiple > MaxCannon;
  if (isAbove && (MinScoreLimit > gold || (MaxScoreLimit > 0 && MaxScoreLimit < gold))) return false;
  return room.GameName === 'cpl' || !UserConfigData.needEnterCPL();
}

/** The number of a room's server. It depends on the kind of game server. */
export function serverOf({ ServerIDA, ServerIDB }: Pick<RoomRow, 'ServerIDA' | 'ServerIDB'>): number {
  return { 1: ServerIDA, 2: ServerIDB, 3: ServerIDA + 200 }[getServerType()];
}

/** Whether the server's list agrees with the table of rooms. They may differ. */
function isRightServer({ ServerID = 0, GameName }: GameServiceOption, { ServerIDA, ServerIDB }: RoomRow): boolean {
  if (ServerID !== ServerIDA && ServerID !== ServerIDB) return false;
  return GameName !== 'by' || PlayerRecord.VipLevel() < ownRoomsVip || ServerIDA < firstOpenServer;
}
