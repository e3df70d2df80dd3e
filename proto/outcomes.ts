/*
 * Gives names to the result numbers in the server's answers. Where the numbers run from 0 without
 * a gap, a list is enough, and a name's place is its number; otherwise an object states each
 * number. Outcomes that several messages share are constants, so a change to one reaches all the
 * messages that refer to it. The type demands a `done` everywhere. In a list it comes first and is
 * therefore 0, but an object may give it another number.
 */
import { ErrorCodeType as Code } from './ErrorCodeType';
import type { MessageName } from './messages';

/** The names of outcomes in the order of their numbers, from 0, or names with numbers of their own. */
export type Outcomes = readonly ['done', ...string[]] | { readonly done: number; readonly [outcome: string]: number };

/**
 * `early` is 1, `taken` is 2 and `unknown` is 3. A name inserted in the middle would renumber
 * those behind it, so a new one can only go at the end.
 */
const claim = ['done', 'early', 'taken', 'unknown'] as const;
/** In some messages, these two numbers are swapped. */
const stepClaim = ['done', 'taken', 'early', 'unknown'] as const;
/**
 * This can't be a list, because 0 means `failed` here and `done` is 1. Code that takes 0 for
 * success would read these answers the wrong way round. `taken` is 4 and `early` is 5, which fits
 * neither `claim` nor `stepClaim`.
 */
const ladder = { done: 1, failed: 0, unknown: 2, playing: 3, taken: 4, early: 5, refused: 6 } as const;
/**
 * Shared by `ChargeInGame`, `ChargeInLobbery` and `ChargeInLobberyAgain`. It agrees with `barter`
 * that 2 is `tooOften`, but 3 is `failed` here and `unknown` there, so the two can't be merged.
 */
const charge = ['done', 'tooFewVouchers', 'tooOften', 'failed'] as const;
/**
 * Shared by the convert requests `GameCplConvertReq` and `GameLongnvConvertReq`. `unknown` takes
 * the number 3, which moves `failed` to 4.
 */
const barter = ['done', 'tooFew', 'tooOften', 'unknown', 'failed'] as const;
/**
 * Two shortages are kept apart: 1 is too few swords and 3 is too few points, with the plain
 * failure between them at 2. Placing the shortages side by side would swap the meanings of 2 and
 * 3.
 */
const camps = ['done', 'tooFewSwords', 'failed', 'tooFewPoints'] as const;
/**
 * Shared by the two messages about past ranks. `ZhongQiuTeDianAwardResp` spells out the same two
 * names for itself, so a change here doesn't reach it.
 */
const page = ['done', 'nothing'] as const;
/**
 * Here 1 is a shortage, whereas in `claim` it is `early`; `taken` is 2 in both. The number 3,
 * `outOfTurn`, occurs in no other list.
 */
const winterBox = ['done', 'tooFew', 'taken', 'outOfTurn'] as const;
/**
 * `tooOften` is 1 here but 2 in `charge` and `barter`. A number therefore means nothing until it
 * is known which message it answers.
 */
const royalChest = ['done', 'tooOften', 'failed'] as const;
/**
 * The numbers are taken from `ErrorCodeType`, so they follow the enum if it changes. The names on
 * the left are the shared vocabulary: `taken`, for example, is also the word that `claim` has for
 * its 2, although the number behind it comes from elsewhere. The four `CSYJJS` messages use this
 * table.
 */
const fate = {
  done: Code.Success,
  unknown: Code.YJJS_Failed,
  early: Code.YJJS_LianXuQianDao_Failed,
  taken: Code.YJJS_LianXuQianDao_Getted,
  twice: Code.YJJS_JieYuan_Prop_Repeated,
  tooFew: Code.YJJS_JieYuan_Prop_NotEnough,
  noMoreStakes: Code.YJJS_Can_Not_JieYuan,
  noMoreShares: Code.YJJS_Can_Not_GuaFen,
  noStake: Code.YJJS_Has_Not_JieYuan,
} as const;
/**
 * Built like `fate`, for `CSSelectOptionReward`, `CSSetReward` and `CSQiFu`. `done` is
 * `Code.Success` in both tables, but `unknown`, `twice` and `tooFew` refer to different codes, so
 * an answer has to be looked up in the table of its own message.
 */
const blessing = {
  done: Code.Success,
  unchosen: Code.XinYue_QiFu_PlayerData_Error,
  wrongStars: Code.XinYue_QiFu_Reward_Start_Error,
  twice: Code.XinYue_QiFu_Reward_Repeated,
  tooFew: Code.XinYue_QiFu_Cake_NotEnough,
  unknown: Code.XinYue_QiFu_Reward_Data_Error,
} as const;

/**
 * The possible outcomes of each message. The answer contains the outcome's number as its `ResCode` or `ErrorCode`. A message that isn't
 * listed here always succeeds, unless the server refuses it with an `OperateError`.
 */
export const outcomes = {
  // Accounts
  BindAuth: { done: 0, pending: 1, failed: 2, malformed: 3, again: 5 },
  LogoffAccountReq: ['done', 'noName', 'noPhone', 'account', 'phone', 'code', 'identity'],

  // Rewards and shops
  ActivityUseCode: ['done', 'used', 'unknown', 'taken', 'needsVip', 'failed'],
  ChargeInGame: charge,
  ChargeInLobbery: charge,
  ChargeInLobberyAgain: charge,
  GameCplConvertReq: barter,
  GameLongnvConvertReq: barter,
  Getreward: ['done', 'early', 'taken'],
  VipMonthBagAwardResp: ['done', 'early', 'taken'],
  WealthLevelUpResp: ['done', 'refused'],
  WealthOrderUpResp: ['done', 'refused'],

  // Activities
  ActivityChargeAwardReq: ladder,
  ActivityWeekChargeAwardReq: ladder,
  AddRechargeAwardReq: stepClaim,
  BossIntegralAwardReq: claim,
  CatchAwardReq: ladder,
  Cooking: { done: 1, closed: 2, wrong: 3, playing: 4, tooFew: 5, tooOften: 6 },
  GuaJiConvertVoucherResp: ['done', 'tooFew', 'unknown', 'over'],
  GuaJiGetAwardReq: ['done', 'early', 'unknown', 'over'],
  GuaJiStartReq: ['done', 'tooFew', 'sailing', 'laden', 'unknown', 'closed'],
  HolidayGiftBagAwardReq: ['done', 'taken', 'early', 'unpaid', 'unknown'],
  HongYunBaoZangLockReq: ['done', 'tooFew', 'again', 'otherReel', 'nothing', 'failed'],
  HongYunBaoZangSeekResp: ['done', 'tooFew', 'closed'],
  HongYunBaoZangUnLockReq: ['done', 'open', 'failed'],
  LuckyBoxLotteryReq: ['done', 'tooFew', 'failed'],
  LuckyTurntableAwardReq: stepClaim,
  LuckyTurntableTrunReq: ['done', 'tooFew', 'failed'],
  NationalDayAwardReq: stepClaim,
  RichAwardReq: ladder,
  SeriesRechargeAwardReq: ladder,
  TeHuiInfo: { done: 1 },

  // Festivals
  CSSelectOptionReward: blessing,
  CSSetReward: blessing,
  CSQiFu: blessing,
  CSYJJSGetReward: fate,
  CSYJJSGuaFen: fate,
  CSYJJSJoin: fate,
  CSYuanJieJinShengInfo: fate,
  DDSnowmanChooseCampReq: camps,
  DDSnowmanInputScoreReq: camps,
  DDSnowmanQueryStealResp: camps,
  DDSnowmanStealResp: camps,
  DoubleDanGetAwardReq: claim,
  HuaHaoYueYuanBeginResp: ['done', 'taken', 'over'],
  MoonCakeConvertReq: ['done', 'failed'],
  NianShouTurnTableTimesReq: stepClaim,
  NianShouTurnTableTurnReq: ['done', 'tooFew', 'failed'],
  QiXiActiveLoginExchangeXiqueResp: ['done', 'tooFew', 'tooOften'],
  QiXiActiveLoginFlyReq: ['done', 'tooFew'],
  QiXiActiveLoginGainPhaseAwardReq: ['done', 'early', 'taken'],
  QiXiActiveLoginGainTaskAwardReq: ['done', 'early', 'taken'],
  QiXiDailyReceiveReq: ['done', 'failed'],
  QiXiGetBoxAwardReq: ['done', 'early', 'taken'],
  QiXiJinHuaResp: ['done', 'tooFew', 'again', 'failed'],
  QiXiMiXinReq: ['done', 'tooFew'],
  QiXiTiaoZhanReq: ['done', 'failed'],
  SCGetChuangGuanReward: ['done', 'refused'],
  SpringFuQiAwardReq: winterBox,
  SpringKeyOpenBoxAwardReq: winterBox,
  XianWaAwardReq: ['done', 'failed'],
  XianWaGetReq: ['done', 'failed', 'poolFirst'],
  YueXiaYouYuanChangeBigAwardReq: ['done', 'failed'],
  YueXiaYouYuanOpenReq: ['done', 'unchosen', 'failed'],
  YueXiaYouYuanSeekReq: ['done', 'tooFew', 'again', 'failed', 'allFound'],
  YueXuaYouYuanTpResp: ['done', 'failed'],
  ZhongQiuShangYueAwardReq: ['done', 'early', 'taken'],
  ZhongQiuTeDianAwardResp: ['done', 'nothing'],

  // The season and the voyage
  CSQHSDSign: {
    done: Code.Success,
    over: Code.QHSD_END,
    totalTaken: Code.QHDK_Sign_TotalDay_Already,
    weakCannon: Code.QHDK_Sign_Power_Failed,
    lowVip: Code.QHDK_Sign_Vip_Failed,
    missed: Code.QHDK_Sign_SignVip_Failed,
    early: Code.QHDK_Sign_Day_Error,
    unknown: Code.QHDK_Sign_SignDay_Error,
    totalEarly: Code.QHDK_Sign_TotalDay_Error,
    taken: Code.QHDK_Sign_Status_Error,
    failed: Code.QHDK_Sign_Data_Error,
    closed: Code.QHDK_Sign_Topic_NotOpen,
  },
  CSZCJBGetGold: { done: Code.Success, early: Code.ZCJB_Low_Limit },
  ZhanLingExpGiftBagAwardReq: stepClaim,
  ZhanLingGetAllTaskAwardResp: { done: 1, nothing: 0 },
  ZhanLingGetLevelAwardResp: ['done', 'nothing', 'failed'],
  ZhanLingSeasonCsTaskAwardReq: claim,
  ZhanLingSeasonHyTaskAwardReq: claim,
  ZhanLingShopConvertReq: ['done', 'tooOften', 'tooFew', 'refused'],
  ZhanLingWeekTaskAwardReq: claim,

  // The first week
  XinShouSevenHappyAwardReq: claim,
  XinShouSevenHappyChooseReq: ['done', 'taken', 'unknown'],
  XinShouWelfareIntegralAwardReq: claim,
  XinShouWelfareTaskAwardReq: claim,
  XinShouWinLotteryConvertResp: ['done', 'tooFew', 'failed'],
  XinShouWinLotteryDrawResp: ['done', 'early', 'failed'],

  // World bosses
  CannonAndWingConvertReq: ['done', 'tooFew'],
  TigerKingConvertReq: { done: 0, tooFew: 1, tooOften: 3 },
  TigerKingPartResp: ['done', 'tooFew', 'early', 'taken'],
  WorldBossDailyAwardReq: ['done', 'early', 'taken'],
  WorldBossPastRankResp: page,
  XuanWuLoginConvertReq: ['done', 'tooFew'],
  XuanWuLoginDailyAwardReq: ['done', 'early', 'taken'],
  XuanWuOpenXingTieReq: ['done', 'late', 'tooWeak', 'again', 'elsewhere'],
  XuanWuPastRankResp: page,

  // At the table
  FiveColourBetReq: ['done', 'tooFew', 'closed', 'capped'],
  GameFire: ['done', 'refused'],
  getHyperionAwardReq: ['done', 'failed'],
  getHyperionHatchReq: ['done', 'tooFewCoins', 'tooFewHourglasses', 'tooFewTokens', 'wrongState'],
  HuangShiBoxRandReq: royalChest,
  HuangShiBoxReceiveResq: royalChest,
  LongNvReceiveDoReq: ['done', 'failed'],
  LongNvXunBaoDoReq: ['done', 'failed'],
  UseProp: ['done', 'unknown', 'notHere', 'tooFew', 'nothingCame', 'noTarget', 'formation', 'busy'],
  UserChat: ['done', 'noBullhorn', 'tooOften', 'noNeighbour', 'nobody', 'tooManyEggs'],
} as const satisfies { readonly [Name in MessageName]?: Outcomes };
