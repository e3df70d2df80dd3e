import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { LS } from '#GameUtils/LS';
import { isWeiDuan } from '#platform/editions';
import { switchDefaults } from '#rules/switchDefaults';
import { ShopFunControler } from '../charges/ShopFunControler';
import { type Entry, entries } from './entries';

/** Buttons whose switch has another name. */
const renamed = Object.fromEntries(
  Object.entries<Entry>(entries).flatMap(([button, entry]) => (entry.switch ? [[button, entry.switch]] : [])),
);

/** Values that the server sends together with the switches, but which belong to no button. */
const settings: readonly string[] = [
  'DeleteUserShow',
  'downGiftShow',
  'downGiftPrize',
  'downGiftUrl',
  'qiHangShengDianSwitch',
  'cplSwitch',
  'jiaNianHuaShow',
  'PropGiftShow',
  'fPropBagShow',
  'bandPhoneTitle',
  'FishNoShow',
] satisfies (keyof typeof switchDefaults)[];

const ownNames = Object.keys(switchDefaults).filter((key) => !settings.includes(key) && !Object.values(renamed).includes(key));

/** Whether a switch's value opens its feature to the player. */
type Rule = (value: unknown) => boolean;

const isOne: Rule = (value) => value === 1;
const fromVip: Rule = (value) => PlayerRecord.VipLevel() >= Number(value);
const fromCannonAndVip: Rule = (value) => hasReached(...pairOf(value));
const untilPhoneIsBound: Rule = (value) => value === 1 && !PlayerRecord.chkPhoneBinded();

const rules: Partial<Record<string, Rule>> = {
  bandPhone: untilPhoneIsBound,
  LoginRepairRes: untilPhoneIsBound,
  Dragonmine: fromVip,
  growfundVIP: fromVip,
  bag: fromVip,
  sign: fromVip,
  fuhaoRankVip: fromVip,
  weeklylimitedVIP: fromVip,
  TempleShowOpenVip: fromVip,
  MysteriousShop: (value) => {
    const [vip, cannon] = pairOf(value);
    return hasReached(cannon, vip);
  },
  Piggy: fromCannonAndVip,
  OpenFaBao: fromCannonAndVip,
  NewUserActivity: fromCannonAndVip,
  GameiconShow: fromCannonAndVip,
  act: (value) => value === 0,
  realName: (value) => value === 1 && !PlayerRecord.getIsAuth(),
  ZLShow: (value) => !ShopFunControler.checkIsNeedContr() && isSeasonRoom() && fromCannonAndVip(value),
  downGiftShow: (value) => (isWeiDuan() ? isGiftForDownload() : hasDownloads() && fromCannonAndVip(value)),
};

/** Tells which features are open to the player. Changes aren't announced, so ask again whenever a button is shown. */
export const FunSwitchManager = {
  /** The switch of each button. Buttons that aren't listed are always open. */
  switchName: { ...Object.fromEntries(ownNames.map((key) => [key, key])), ...renamed } as Readonly<Partial<Record<string, string>>>,

  getSwitchState(key: string): boolean {
    return (rules[key] ?? isOne)(UserConfigData.findCfg<unknown>(key));
  },

  /** Whether the player may let the lock repeat by itself. */
  isOpenAutoSuodingSkill(): boolean {
    return PlayerRecord.VipLevel() >= autoSkills()[0];
  },

  /** The same for the frenzy. */
  isOpenAutoKuangbaoSkill(): boolean {
    return PlayerRecord.VipLevel() >= autoSkills()[1];
  },
};

/** Missing numbers become NaN, which no player reaches. */
function pairOf(value: unknown): [first: number, second: number] {
  const [first, second] = Array.isArray(value) ? value : [];
  return [Number(first), Number(second)];
}

function hasReached(cannon: number, vip: number): boolean {
  return PlayerRecord.Cannon() >= cannon && PlayerRecord.VipLevel() >= vip;
}

function autoSkills(): [number, number] {
  return pairOf(UserConfigData.findCfg<unknown>('AutoSkill', [2, 2]));
}

/** The season is open in the usual rooms, in the second temple, and in the lobby, where the festivals' room may serve the open window. */
function isSeasonRoom(): boolean {
  const room = GameSceneData.getCacheRoomInfo();
  if (!room || room.GameName === 'special') return true;
  return GameSceneData.isByOrCPL() || (room.GameName === 'temple' && room.Level === 2);
}

/** Only some channels have the gift for players of the desktop client, and each player gets it once. */
function isGiftForDownload(): boolean {
  const isTaken = LS.get(`downGiftShowGet${PlayerRecord.UserID()}`, 'false') === 'true';
  const channels: unknown = UserConfigData.findCfg('downGifCode', []);
  return !isTaken && Array.isArray(channels) && channels.map(Number).includes(PlayerRecord.getRegisterId());
}

function hasDownloads(): boolean {
  return ['downGiftUrl', 'downGiftUrl2'].every((key) => {
    const address = UserConfigData.findCfg<unknown>(key);
    return typeof address === 'string' && address !== '';
  });
}
