import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { getCannonWing } from '#rules/cannonWing';
import { ItemId } from '#rules/ItemId';
import { BagData } from '../BagData';
import { PlayerRecord } from '../PlayerRecord';
import { clearBombHeads, resetBombHeads } from './bombHeads';
import { resetBuffs, restoreTortoiseGifts } from './buffs';
import { getPaoTimes, setCannon10To100, setPaoId, setPaoTimes } from './cannons';
import { cacheRoomInfo, isByOrCPL, isRoom, isTimeTemple } from './kinds';
import { onLuckBoxDeadInfoResp } from './marks';
import { setExampleRechargeType } from './offers';
import { setMatchAttr } from './scene';
import * as seats from './seats';
import { clearSpecialGameType, getSpecialGameType, resetSpecialGame } from './specialGames';
import { state } from './state';

// Handles the server's messages for the fishing room and for the festivals' room, as far as they change the data in this folder.

const firstCrab = ItemId.Spades;
const crabs = 5;
/** The highest multiple that the time temple allows at the beginning. */
const templeMultiple = 10_000;

/** Handles the answer to the login to a room. The message about the seats comes next. */
export function onLoginResp(login: ResponseOf<'LoginResp'>): void {
  BagData.setItemCnt(ItemId.SoulStone, login.JingPoCnts ?? 0);
  const counts = Array<number>(crabs).fill(0);
  const most = Array<number>(crabs).fill(0);
  for (const { PropID = 0, PropCount = 0, PropMax = 0 } of login.CrabProp) {
    counts[PropID - firstCrab] = PropCount;
    most[PropID - firstCrab] = PropMax;
  }
  PlayerRecord.setCrabInfo(counts);
  PlayerRecord.setMaxCrabInfo(most);
  // In this message, 0 means that the value hasn't changed.
  if (login.VipLevel) PlayerRecord.setVipLevel(login.VipLevel);
  if (login.Score) PlayerRecord.setScore(login.Score);
  if (login.Diamond) PlayerRecord.setDiamond(login.Diamond);
  if (login.Level) PlayerRecord.setLevel(login.Level);
  if (login.Cannon) PlayerRecord.setCannon(login.Cannon);
  if (login.DrakanScore) PlayerRecord.setDrakanScore(login.DrakanScore);
  if (login.DragonScore) PlayerRecord.setDragonScore(login.DragonScore);
  if (login.MammonScore) PlayerRecord.setMammonScore(login.MammonScore);
  if (login.Experience) PlayerRecord.setExperience(login.Experience);
  if (login.TimeCannon) PlayerRecord.setTimeCannon(login.TimeCannon);
  // Here 0 is a real value: the time starts at 0 each day.
  PlayerRecord.setOnlineTime(login.OnlineTime ?? 0);
  for (const { ID = 0, Counts = 0, Expire } of login.PropInfo) BagData.setItemCnt(ID, Counts, Expire);
  state.login = login;
  state.players.fill(null);
}

/** Handles players who have sat down, which includes this player. */
export function onPlayerSitDown({ Info }: ResponseOf<'PlayerSitDown'>): void {
  for (const player of Info) {
    const { ChairID = 0, UserID = 0, Level = 0, VipLevel = 0, Score = 0, Lottery = 0, Diamond = 0 } = player;
    const { NickName = '', FaceID = 0, FaceUrl = '', Experience = 0, Status = 0, WealthLevel: CsLv, WealthActiveStatus: CsStatus } = player;
    const contest = { MatchBullet: 0, MatchScore: 0, MatchIntegral: 0 };
    const shown = { NickName, FaceID, FaceUrl, Experience, Status, CsLv, CsStatus };
    state.players[ChairID] = { ChairID, UserID, Level, VipLevel, Score, Lottery, Diamond, ...shown, ...contest };
    if (UserID !== PlayerRecord.UserID()) continue;
    PlayerRecord.setLottery(Lottery);
    PlayerRecord.setLevel(Level);
    PlayerRecord.setVipLevel(VipLevel);
    PlayerRecord.setScore(Score);
    PlayerRecord.setDiamond(Diamond);
  }
  if (isRoom('by', 4)) SocketMananger.send('onHyperionScoreResp', {});
}

/** Handles the scene that the player has entered. */
export function onReceiveData(scene: ResponseOf<'GameScene'>): void {
  setCannon10To100(false);
  // If such a game is still running, the server sends its boxes after the scene.
  onLuckBoxDeadInfoResp(null);
  state.scene = { ...scene, BulletType: [...scene.BulletType], wings: {} };
  for (const [chair, id] of scene.BulletType.entries()) {
    const [cannon, wing] = getCannonWing(id);
    if (id < 10300) continue;
    state.scene.BulletType[chair] = cannon;
    state.scene.wings[chair] = wing;
  }
  const own = seats.getUserChairId();
  if (isRoom('match') && own !== null) {
    for (const figure of ['MatchBullet', 'MatchScore', 'MatchIntegral'] as const) setMatchAttr(own, figure, scene[figure][own] ?? 0);
  }
  for (const [chair, balance] of scene.UserScore.entries()) seats.setBalance(chair, balance);
  if (scene.GameType.length > 0 && getSpecialGameType(own) <= 0) resetSpecialGame();
  gamestate.changeState(GameState.fishing);
  resetBombHeads(scene.BombPID);
  askForRoom();
  resetBuffs(scene.BuffInfo);
  restoreTortoiseGifts();
}

export function onPlayerStandUp({ ChairID = 0 }: ResponseOf<'PlayerStandUp'>): void {
  setPaoTimes(ChairID, 0);
  if (state.scene?.RechInfo[ChairID]) state.scene.RechInfo[ChairID] = { Type: [] };
  clearBombHeads(ChairID);
  // The next player on this chair has a cannon of their own.
  clearSpecialGameType(ChairID);
  if (seats.isOwnChair(ChairID)) resetSpecialGame();
  state.players[ChairID] = null;
}

/** Handles an accepted shot: now it is paid for. */
export function onFireBack({ ResCode = 0, ChairID = 0, UserScore = 0, BulletCounts }: ResponseOf<'GameFire'>): void {
  if (ResCode !== 0) return;
  if (UserScore) seats.subPlayerScore(ChairID, UserScore);
  if (BulletCounts === undefined) return;
  if (isTimeTemple()) seats.subPlayerTimeBulletCnt(ChairID, BulletCounts);
  else if (isRoom('match')) setMatchAttr(ChairID, 'MatchBullet', BulletCounts);
}

/** Handles the parts of a hit's answer that aren't about the catch. The gold of the catch is paid when its animation ends. */
export function onCrashBack({ ChairID = 0, MatchScore, MatchIntegral, Lottery, Diamond }: ResponseOf<'GameCrash'>): void {
  if (isRoom('match')) {
    if (MatchScore) setMatchAttr(ChairID, 'MatchScore', MatchScore);
    if (MatchIntegral) setMatchAttr(ChairID, 'MatchIntegral', MatchIntegral);
  } else if (Lottery && !isTimeTemple()) {
    seats.updatePlayerLottery(ChairID, Lottery);
  }
  if (Diamond) seats.updatePlayerDiamond(ChairID, Diamond);
}

export function onUserInfoPush({ ChairID = 0, CannonID = 0, Cannon = 0, RechType, Diamond }: ResponseOf<'UserInfoPush'>): void {
  setPaoId(ChairID, CannonID);
  setPaoTimes(ChairID, Cannon);
  setExampleRechargeType(ChairID, RechType);
  if (Diamond !== undefined && !seats.isOwnChair(ChairID)) seats.updatePlayerDiamond(ChairID, Diamond);
}

/** Handles the number of bullets that a chair has in the time temple. */
export function BulletCountsReceiveData({ ChairID = 0, Counts = 0 }: ResponseOf<'BulletCountsPush'>): void {
  if (!isTimeTemple()) return;
  seats.updatePlayerTimeBulletCnt(ChairID, Counts);
  LNotificationCenter.postNotification(NotifyKey.ON_MATCH_BOSS_REFRESH);
}

/** Handles an exchange of items for bullets. The window that has requested it takes the items out of the bag. */
export function exchangeProp({ ChairID = 0, Bullets }: ResponseOf<'ExchangeProp'>): void {
  if (!seats.isOwnChair(ChairID)) return;
  if (isRoom('temple') && Bullets) seats.updatePlayerTimeBulletCnt(ChairID, Bullets);
  LNotificationCenter.postNotification(NotifyKey.ON_MATCH_BOSS_ITEM_EXCHANGE);
}

/** Called when the player has left the room. */
export function clearPlayerData(): void {
  state.players.fill(null);
  state.scene = null;
  cacheRoomInfo(null);
  setCannon10To100(false);
}

function askForRoom(): void {
  if (isRoom('temple')) {
    const isTooHigh = isTimeTemple() && getPaoTimes(seats.getUserChairId()) > templeMultiple;
    if (isTooHigh) SocketMananger.send('ChangeBulletTimes', { BulletTimes: templeMultiple });
  } else if (isByOrCPL() && state.room?.Level !== 1) {
    SocketMananger.send('SCGetQiXiGift', {});
  }
  if (isRoom('by', 3)) SocketMananger.send('LongnvSurpriseGiftResp', {});
}
