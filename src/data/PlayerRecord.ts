import { Channel } from '#GameUtils/ports/Channel';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';

/** The account as the login's answer tells it. */
export type Account = ResponseOf<'LoginFastReq'>;

/** What only the client keeps track of. */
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
/** Online rewards that the player hasn't had yet. */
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

/** The longest time that online rewards ask for, in seconds. */
const longestOnline = 9000;
/** The crab suits are the items from this one on. */
const firstCrab = ItemId.Spades;

/** The player's figures. Everyone reads them here; whoever hears a new one from the server sets it. What the server never said is 0, "" or false. */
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
  /** The highest cannon multiple, and the same in the time temple. */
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
  /** The real name is verified. */
  static readonly getIsAuth = flag('IsAuth');
  static readonly setIsAuth = set('IsAuth');
  /** Seconds of play left without that. */
  static readonly getAuthLeftTime = number('NoAuthLeftGameTime');
  static readonly setAuthLeftTime = set('NoAuthLeftGameTime');
  static readonly getPhone = text('Phone');

  /** The day since the registration, which was on day 1, and its moment in seconds on the server's clock. */
  static readonly RegistDay = number('RegisterDays');
  static readonly setRegistDay = set('RegisterDays');
  static readonly getRegistTimes = number('RegisterDate');
  /** The channel that the account was registered from. */
  static readonly getRegisterId = number('SpreaderID');
  static readonly getVillageID = number('VillageID');
  static readonly setVillageID = set('VillageID');
  /** 5 marks a restricted account. */
  static readonly getControl = number('Control');

  /** The day's best points with the beast, the dragon girl and the god of wealth. */
  static readonly getDragonScore = number('DragonScore');
  static readonly setDragonScore = set('DragonScore');
  static readonly getDrakanScore = number('DrakanScore');
  static readonly setDrakanScore = set('DrakanScore');
  static readonly getMammonScore = number('MammonScore');
  static readonly setMammonScore = set('MammonScore');

  /** The player doesn't want to be asked before such a purchase. */
  static readonly getDoNotTips = () => local.doNotTips ?? false;
  static readonly setDoNotTips = () => setLocal('doNotTips')(true);
  static readonly getDoNotmineTips = () => local.doNotmineTips ?? false;
  static readonly setDoNotmineTips = () => setLocal('doNotmineTips')(true);

  static readonly getMatchScore = localNumber('RoomMatchScore');
  static readonly setMatchScore = setLocal('RoomMatchScore');
  static readonly getTempleBulletCnt = localNumber('TimeBulletCnt');
  static readonly setTempleBulletCnt = setLocal('TimeBulletCnt');
  /** What the last room changed in the pearls, for the lobby to show. */
  static readonly VarFishScore = localNumber('VarFishScore');
  static readonly setVarFishScore = setLocal('VarFishScore');
  static readonly getOnlineTime = localNumber('onlineTime');
  static readonly getHunterInfo = localNumber('hunterInfo');
  static readonly setHunterInfo = setLocal('hunterInfo');
  static readonly getDragonKingCoin = localNumber('dragonKingCoin');
  static readonly setDragonKingCoin = (coins = 0) => setLocal('dragonKingCoin')(coins);
  static readonly upDragonKingCoin = (change: number) => setLocal('dragonKingCoin')((local.dragonKingCoin ?? 0) + change);

  /** How many of each crab suit the player has and can have; undefined before the first room. */
  static readonly getCrabInfo = () => local.crabInfo;
  static readonly setCrabInfo = setLocal('crabInfo');
  static readonly getMaxCrabInfo = () => local.maxcrabInfo;
  static readonly setMaxCrabInfo = setLocal('maxcrabInfo');

  /** Puts a new login's record in place of the old one. */
  static replace(next: Account): void {
    account = next;
  }

  /** The next player may be another one. */
  static forgetLocal(): void {
    local = {};
  }

  /** The record as the server sent it, with what has changed since. */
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
    if (tickets !== account.Lottery) Channel.dateReport({ sdkName: 'jjw', type: 'onLotteryChange' });
    account.Lottery = tickets;
  }

  /** Takes home what a room's last message tells. What it doesn't tell stays. */
  static settle(end: ResponseOf<'LogoutResp'>): void {
    if (end.Score !== undefined) this.setScore(end.Score);
    if (end.Lottery !== undefined) this.setLottery(end.Lottery);
    if (end.FishScore !== undefined) this.setFishScore(end.FishScore);
    if (end.VarFishScore !== undefined) this.setVarFishScore(end.VarFishScore);
    if (end.GoldStock !== undefined) this.setGoldStock(end.GoldStock);
    if (end.RechargeStock !== undefined) this.setRechargeStock(end.RechargeStock);
    if (end.RegisterDays !== undefined) this.setRegistDay(end.RegisterDays);
  }

  static chkPhoneBinded(): boolean {
    return this.getPhone() !== '';
  }

  /** Before a login there is no account that a phone could belong to. */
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

  /** Opens a reward, or takes it off the list. */
  static setOnlineAwardList(slot: number, remove = false): void {
    openAwards = remove ? openAwards.filter((open) => open !== slot) : [...openAwards, slot];
  }

  /** The dragon girl's catches, as the treasure window lists them. */
  static getRecodeLongnv(): string[] {
    return dragonGirlCatches;
  }
}
