import { Channel } from '#GameUtils/ports/Channel';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';

/** The account, as the answer to the login contains it. */
export type Account = ResponseOf<'LoginFastReq'>;

/** Values that only the client keeps. */
interface Local {
  doNotTips?: boolean;
  doNotmineTips?: boolean;
  RoomMatchScore?: number;
  MonthCardTime?: number;
  MonthStatues?: number;
  WeekCardTime?: number;
  TimeBulletCnt?: number;
  VarFishScore?: number;
  onlineTime?: number;
  crabInfo?: number[];
  maxcrabInfo?: number[];
  dragonKingCoin?: number;
  hunterInfo?: number;
}

type KeysOf<Fields, Value> = { [Key in keyof Fields]-?: NonNullable<Fields[Key]> extends Value ? Key : never }[keyof Fields];

let account: Account = { PropInfo: [], CrabProp: [] };
let local: Local = {};
/** The online rewards that the player hasn't claimed yet. */
let openAwards = [0, 1, 2, 3, 4, 5];
const dragonGirlCatches: string[] = [];

const number =
  (key: KeysOf<Account, number>, fallback = 0) =>
  () =>
    account[key] || fallback;
const text = (key: KeysOf<Account, string>) => () => account[key] ?? '';
const flag = (key: KeysOf<Account, boolean>) => () => account[key] ?? false;
const set =
  <Key extends keyof Account>(key: Key) =>
  (value: Account[Key]) => {
    account[key] = value;
  };
const add = (key: KeysOf<Account, number>) => (change: number) => {
  account[key] = (account[key] ?? 0) + change;
};

const localNumber = (key: KeysOf<Local, number>) => () => local[key] ?? 0;
const setLocal =
  <Key extends keyof Local>(key: Key) =>
  (value: Local[Key]) => {
    local[key] = value;
  };

/** The longest time that an online reward needs, in seconds. */
const longestOnline = 9000;
/** The first of the five items that are the crab suits. */
const firstCrab = ItemId.Spades;

/**
 * The player's data. All code reads it here, and code that gets a new value from the server sets it here. A value that the server has never
 * sent is 0, "" or false.
 */
export class PlayerRecord {
  static readonly UserID = number('UserID', 1);
  static readonly NickName = text('NickName');
  static readonly setUserName = set('NickName');
  static readonly FaceID = number('FaceID');
  static readonly setFaceId = set('FaceID');
  static readonly FaceUrl = text('FaceUrl');

  /** Gold. */
  static readonly Score = number('Score');
  static readonly setScore = set('Score');
  static readonly addScore = add('Score');
  static readonly Diamond = number('Diamond');
  static readonly setDiamond = set('Diamond');
  static readonly addDiamond = add('Diamond');
  /** Lottery tickets. */
  static readonly Lottery = number('Lottery');
  static readonly addLottery = add('Lottery');
  /** Redeem tokens. */
  static readonly YiLingCounts = number('YiLingCounts');
  static readonly setYiLingCounts = set('YiLingCounts');
  /** Vouchers. */
  static readonly SMoney = number('SMoney');
  static readonly setSMoney = set('SMoney');
  /** Pearls. */
  static readonly FishScore = number('FishScore');
  static readonly setFishScore = set('FishScore');

  static readonly VipLevel = number('VipLevel');
  static readonly setVipLevel = set('VipLevel');
  static readonly Level = number('Level');
  static readonly setLevel = set('Level');
  static readonly Experience = number('Experience');
  static readonly setExperience = set('Experience');
  /** The highest cannon multiple in the usual rooms, and below that in the time temple. */
  static readonly Cannon = number('Cannon', 10);
  static readonly setCannon = set('Cannon');
  static readonly TimeCannon = number('TimeCannon');
  static readonly setTimeCannon = set('TimeCannon');

  static readonly TotalRecharge = number('TotalRecharge');
  static readonly set_TotalRecharge = set('TotalRecharge');
  static readonly RechargeStock = number('RechargeStock');
  static readonly setRechargeStock = set('RechargeStock');
  static readonly GoldStock = number('GoldStock');
  static readonly setGoldStock = set('GoldStock');

  static readonly IsNew = flag('IsNew');
  static readonly set_is_new = set('IsNew');
  /** Whether the player's real name has been verified. */
  static readonly getIsAuth = flag('IsAuth');
  static readonly setIsAuth = set('IsAuth');
  /** How many seconds the player may still play without a verified name. */
  static readonly getAuthLeftTime = number('NoAuthLeftGameTime');
  static readonly setAuthLeftTime = set('NoAuthLeftGameTime');
  static readonly getPhone = text('Phone');

  /** The number of days since the registration, which counts as day 1. Below: the registration's time, in seconds on the server's clock. */
  static readonly RegistDay = number('RegisterDays');
  static readonly setRegistDay = set('RegisterDays');
  static readonly getRegistTimes = number('RegisterDate');
  /** The channel through which the account was registered. */
  static readonly getRegisterId = number('SpreaderID');
  static readonly getVillageID = number('VillageID');
  static readonly setVillageID = set('VillageID');
  /** 5 marks a restricted account. */
  static readonly getControl = number('Control');

  /** The player's best scores of the day against the beast, the dragon girl and the god of wealth. */
  static readonly getDragonScore = number('DragonScore');
  static readonly setDragonScore = set('DragonScore');
  static readonly getDrakanScore = number('DrakanScore');
  static readonly setDrakanScore = set('DrakanScore');
  static readonly getMammonScore = number('MammonScore');
  static readonly setMammonScore = set('MammonScore');

  /** Whether the player doesn't want to confirm the purchase of a lamp any more, and below the same for a mine. */
  static readonly getDoNotTips = () => local.doNotTips ?? false;
  static readonly setDoNotTips = () => setLocal('doNotTips')(true);
  static readonly getDoNotmineTips = () => local.doNotmineTips ?? false;
  static readonly setDoNotmineTips = () => setLocal('doNotmineTips')(true);

  static readonly getMatchScore = localNumber('RoomMatchScore');
  static readonly setMatchScore = setLocal('RoomMatchScore');
  static readonly getTempleBulletCnt = localNumber('TimeBulletCnt');
  static readonly setTempleBulletCnt = setLocal('TimeBulletCnt');
  /** By how much the last room has changed the player's pearls. The lobby shows this. */
  static readonly VarFishScore = localNumber('VarFishScore');
  static readonly setVarFishScore = setLocal('VarFishScore');
  static readonly getOnlineTime = localNumber('onlineTime');
  static readonly getHunterInfo = localNumber('hunterInfo');
  static readonly setHunterInfo = setLocal('hunterInfo');
  static readonly getDragonKingCoin = localNumber('dragonKingCoin');
  static readonly setDragonKingCoin = (coins = 0) => setLocal('dragonKingCoin')(coins);
  static readonly upDragonKingCoin = (change: number) => setLocal('dragonKingCoin')((local.dragonKingCoin ?? 0) + change);

  /** How many of each crab suit the player has, and how many they can have. Both are undefined before the first room. */
  static readonly getCrabInfo = () => local.crabInfo;
  static readonly setCrabInfo = setLocal('crabInfo');
  static readonly getMaxCrabInfo = () => local.maxcrabInfo;
  static readonly setMaxCrabInfo = setLocal('maxcrabInfo');

  /** Replaces the data by those of a new login. */
  static replace(next: Account): void {
    account = next;
  }

  /** Forgets the client's own values, because another player may log in next. */
  static forgetLocal(): void {
    local = {};
  }

  /** The account as the server sent it, with all changes since then. */
  static all(): Readonly<Account> {
    return account;
  }

  static getUserDataByKey(key: string): unknown {
    return key in account ? account[key as keyof Account] : local[key as keyof Local];
  }

  static isMaxVIp(): boolean {
    return this.VipLevel() >= 12;
  }

  static setLottery(tickets: number): void {
    if (tickets !== this.Lottery()) Channel.dateReport({ sdkName: 'jjw', type: 'onLotteryChange' });
    account.Lottery = tickets;
  }

  /** Takes over the balances from a room's last message. Values that it doesn't contain stay as they are. */
  static settle(end: ResponseOf<'LogoutResp'>): void {
    // This is what the room has brought. If a server leaves out a 0 here, the lobby must not announce the pearls of an earlier room again.
    this.setVarFishScore(end.VarFishScore ?? 0);
    if (end.Score !== undefined) this.setScore(end.Score);
    if (end.Lottery !== undefined) this.setLottery(end.Lottery);
    if (end.FishScore !== undefined) this.setFishScore(end.FishScore);
    if (end.GoldStock !== undefined) this.setGoldStock(end.GoldStock);
    if (end.RechargeStock !== undefined) this.setRechargeStock(end.RechargeStock);
    if (end.RegisterDays !== undefined) this.setRegistDay(end.RegisterDays);
  }

  static chkPhoneBinded(): boolean {
    return this.getPhone() !== '';
  }

  /** Sets the player's phone number. Before a login this does nothing, because there is no account that it could belong to. */
  static setPhone(phone: string): void {
    if (account.UserID) account.Phone = phone;
  }

  static setOnlineTime(seconds: number): void {
    local.onlineTime = Math.min(seconds, longestOnline);
  }

  static addCrabInfo(item: number, change: number): void {
    const counts = local.crabInfo;
    const place = item - firstCrab;
    if (counts) counts[place] = (counts[place] ?? 0) + change;
  }

  static getOnlineAwardList(): number[] {
    return openAwards;
  }

  /** Adds an online reward to the list, or removes it. */
  static setOnlineAwardList(slot: number, remove = false): void {
    openAwards = remove ? openAwards.filter((open) => open !== slot) : [...openAwards, slot];
  }

  /** The player's catches at the dragon girl, for the list in the treasure window. */
  static getRecodeLongnv(): string[] {
    return dragonGirlCatches;
  }
}
