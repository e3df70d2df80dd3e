import type { Draft, MessageName, RequestOf, ResponseOf } from '../../../proto/messages';
import { GameState, gamestate } from '../../GameUtils/gamestate';
import { SocketMananger } from '../socket/SocketMananger';
import { observe } from './observe';

/** Lobby messages that a room's server knows under another name. Their bodies are the same. */
export const roomTwins = {
  BindAuth: 'ByBindAuth',
  GiftExchange: 'GameGiftExchange',
  GrowthfundInfoResp: 'GrowthfundInfoResp_BY',
  GrowthfundAwardReq: 'GrowthfundAwardReq_BY',
  TaskRewardInfo: 'TaskRewardInfo_BY',
  TaskActiveInfo: 'TaskActiveInfo_BY',
  Task30DayInfosResp: 'TaskBy30DayInfoResp',
  Task30DayAwardReq: 'TaskBy30DayAwardReq',

  CatchAwardReq: 'CatchAwardReq_BY',
  SeriesRechargeAwardReq: 'SeriesRechargeAwardReq_BY',
  NationalDayAwardReq: 'NationalDayAwardReq_BY',
  AddRechargeAwardReq: 'AddRechargeAwardReq_BY',

  WealthInfoResp: 'WealthInfoResp_BY',
  WealthGetScoreResp: 'WealthGetScoreResp_BY',
  WealthLevelUpResp: 'WealthLevelUpResp_BY',
  WealthOrderUpResp: 'WealthOrderUpResp_BY',
  WealthfundItem: 'WealthfundItem_BY',
  WealthFundAwardReq: 'WealthFundAwardReq_BY',
  WealthActiveResp: 'WealthActiveResp_BY',

  LogonDivineDragonRankGameResp: 'ByDivineDragonRankGameResp',
  WorldBossDailyInfoResp: 'byWorldBossDailyInfoResp',
  WorldBossDailyAwardReq: 'byWorldBossDailyAwardReq',
  CannonAndWingConvertInfoResp: 'CannonAndWingByConvertInfoResp',
  CannonAndWingConvertReq: 'CannonAndWingByConvertReq',
  XuanWuLoginDailyInfoResp: 'XuanWuByDailyInfoResp',
  XuanWuLoginDailyAwardReq: 'XuanWuByDailyAwardReq',
  XuanWuLoginConvertInfoResp: 'XuanWuByConvertInfoResp',
  XuanWuLoginConvertReq: 'XuanWuByConvertReq',
} as const satisfies { readonly [Name in MessageName]?: MessageName };

export type TwinName = keyof typeof roomTwins;

/** Sends a message of the lobby, or its twin while the player is in a room. */
export function sendTwin<Name extends TwinName>(name: Name, body?: Draft<RequestOf<Name>>): void {
  const isInRoom = gamestate.getstate() === GameState.fishing;
  SocketMananger.send(isInRoom ? roomTwins[name] : name, body as never);
}

/** As `observe`, for a message and its twin: an answer may come after the player has gone elsewhere. */
export function observeTwins<Target extends object, Name extends TwinName>(
  target: Target,
  name: Name,
  call: (this: Target, reply: ResponseOf<Name>) => void,
): void {
  observe(target, name, call);
  observe(target, roomTwins[name], call as never);
}
