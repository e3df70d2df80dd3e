import type { MessageName } from './messages';

/** For each of these lobby messages: the name under which a room's server knows it. Both have the same bodies. */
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

  QiXiActiveLoginDataResp: 'QiXiActiveDataResp',
  QiXiActiveLoginGainPhaseAwardReq: 'QiXiActiveGainPhaseAwardReq',
  QiXiActiveLoginFlyReq: 'QiXiActiveFlyReq',
  QiXiActiveLoginGainTaskAwardReq: 'QiXiActiveGainTaskAwardReq',
  QiXiActiveLoginExchangeXiqueResp: 'QiXiActiveExchangeXiqueResp',
} as const satisfies { readonly [Name in MessageName]?: MessageName };
