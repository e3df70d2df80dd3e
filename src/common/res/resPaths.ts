/*
 * Turns short names and item numbers into the paths of pictures, skeletons and fonts. The patterns
 * in the folder table become functions that put a name in place of the *, and resPaths adds
 * functions for items and players, which need more than a pattern. Paths of items go through
 * getItemIcon, which settles whose picture is shown, while imgIco uses its number as it is. The
 * season's entry is read anew at each call, so a path may change while the program runs.
 */
import { UserConfigData } from '#data/UserConfigData';
import { ItemId } from '#rules/ItemId';

/** The folders of pictures, skeletons and fonts, by the names that the client uses for them. * stands for the file's name. */
const folders = {
  Activity: 'res/img/activity/*',
  ActivityRecharge: 'res/img/activityrecharge/*',
  activityOpentip: 'res/ani/activityOpentip/*',
  agree: 'res/login/agreements/*',
  aniLoading: 'aniloading_%d.png',
  aniLoadingGPath: 'res/ani/anis/aniload/aniloading.png',
  aniLoadingPPath: 'res/ani/anis/aniload/aniloading.plist',
  banthuse: 'res/img/banthuse/*',
  breakBag: 'res/img/BreakBag/*',
  classicsSpineAtlas: 'res/ani/lobby/classics/*',
  classSpineJson: 'res/ani/lobby/classics/*',
  DantouRank: 'res/img/dantouRank/*',
  DragonKing: 'res/img/dragonking/*',
  EveryFuli: 'res/img/everyfuli/*',
  FirstCharge: 'res/img/firstcharge/*',
  fishGroup: 'res/img/fishgroup/*',
  font: 'res/font/*',
  Forging: 'res/img/forging/*',
  ForgingItemInfo: 'res/img/forging/iteminfo/*',
  getBtnimg: 'res/img/btn/*',
  getIcon: 'res/img/lobbyicon/icon*',
  HeCheng: 'res/img/hecheng/*',
  img: 'res/img/*',
  imgAni: 'res/ani/*',
  imgBall: 'res/img/ball/*',
  imgBg: 'res/bg/*',
  imgBind: 'res/img/bind/*.png',
  imgBossComing: '#*',
  imgChat: 'res/img/chat/*',
  imgChkIn: 'res/img/chkin/*',
  imgCitun: 'res/img/citun/*',
  imgCommonPath: 'res/img/universally/*',
  imgCommonTip: 'res/img/comontips/*',
  imgCountry: 'res/img/country/country*.png',
  imgCrabPreview: 'res/img/wanfayugao/*',
  imgCue: 'res/img/cue/cue*.png',
  imgCupBg: 'res/img/Prix/bg/*.png',
  imgDraw: 'res/img/draw/*',
  imgExitGame: 'res/img/exitgame/*',
  imgFeedback: 'res/img/feedback/*',
  imgFishAni: 'res/ani/fish/*',
  imgFishing: 'res/img/fishing/*',
  imgFishUVPath: 'res/fishuv/',
  imgFishUVPathForTemple: 'res/temple/fishuv/',
  imgFlashSale: 'res/img/flashsale/*',
  imgForging: 'res/img/forging/*',
  imgFrame: 'res/img/frame/*',
  imgGiftShop: 'res/img/giftshop/*',
  imgHiBall: 'res/img/hiball/hiball*.png',
  imgHotup: 'res/hotup/*',
  imgHuanlezha: 'res/img/huanlezha/*',
  imgHunt: 'res/img/hunt/*',
  imgLobby: 'res/img/lobby/*',
  imgLogin: 'res/login/*',
  imgLuckGift: 'res/img/luckgift/*',
  imgMail: 'res/img/mail/*',
  imgMap: 'res/img/map/*.png',
  imgMatch: 'res/img/match/*',
  imgMisc: 'res/misc/*',
  imgNewHand: 'res/img/newhand/*',
  imgNewPlayer: 'res/img/newplayer/*',
  imgnewShop: 'res/img/newshop/*',
  imgQiCaiJinLi: 'res/img/qicaijinli/*',
  imgRank: 'res/img/rank/*',
  imgRocket: 'res/img/rocket/*',
  imgShark: 'res/img/shark/*',
  imgShopInfo: 'res/img/shop/*',
  imgSuperVIP: 'res/img/superVIP/*',
  imgTreasure: 'res/img/treasure/*',
  imgTree: 'res/img/tree/*',
  imgTribe: 'res/img/tribe/*',
  imgVip: 'res/img/vip/*',
  imgVIPPower: 'res/img/vippower/*',
  imgZhenZhu: 'res/img/zhenzhuZhuanPan/*',
  imgZhuanPan: '*',
  Jewelsfont: 'font/jewels/*',
  JifenShop: 'res/img/jifenshop/*',
  LongNvDuoBao: 'res/img/longnvduobao/*',
  MechineOfTime: 'res/img/forging/mechinetime/*',
  MoonCake: 'res/img/activity/moonCake/*',
  newimgBag: 'res/img/newBag/*',
  newUptip: 'res/newUptip/*',
  notice: 'res/img/notice/*',
  Ontimereward: 'res/img/ontimereward/*',
  particle: 'Particle/*',
  RedPackets: 'res/img/RedPackets/*',
  SvnDayRewrad: 'res/img/sevendayreward/*',
  SvnOnlineRewrad: 'res/img/onlinereward/*',
  Task: 'res/img/task/*',
  TimeChange: 'res/img/forging/change/*',
  ttf: 'res/ttf/*',
  VillageCommon: 'res/img/fishvillage/*',
  VIPZhuanPan: 'res/img/VIPZhuanPan/*',
  Xiangou: 'res/img/xiaogou/*',
  xuanwu: 'res/img/xuanWu/*',
  zhinv: 'res/img/zhinv/*',
} as const;

/**
 * The keys come from the table, so a misspelt folder is a type error. The name is optional because
 * patterns such as that of imgFishUVPath have no place for one.
 */
type Builders = Record<keyof typeof folders, (name?: string | number) => string>;

/**
 * The replacement is a function because "$&" in a replacement string would insert the matched *
 * again. Without a name the * becomes empty, so img() gives "res/img/". Object.fromEntries forgets
 * the keys, and the cast restores them.
 */
const builders = Object.fromEntries(
  Object.entries(folders).map(([key, pattern]) => [key, (name = '') => pattern.replace('*', () => String(name))]),
) as Builders;

/** Items that show the picture of another item, because they are the same thing on other terms. */
const sharedIcons: Readonly<Record<number, readonly number[]>> = {
  [ItemId.Rage]: [10157, ItemId.FreeRage, 10181, 10183, 10196, 10502],
  [ItemId.Lock]: [10156, ItemId.FreeLock, 10180, 10182, 10195, 10501],
  [ItemId.Blessing]: [10197],
  [ItemId.GreatBlessing]: [10198],
  [ItemId.Protection]: [10171, 10199, 10200],
};
/**
 * The table turned round: 10171 leads to ItemId.Protection. Object keys are strings, so the icon
 * is made a number again. An item in two lists would get the higher icon, since number-like keys
 * come in ascending order and later entries replace earlier ones.
 */
const iconOf = new Map(Object.entries(sharedIcons).flatMap(([icon, items]) => items.map((item) => [item, Number(icon)])));

/** Paths by short names. */
export const resPaths = {
  ...builders,

  /** The number of the item whose picture is shown for an item. The season's currency has a picture for each season, for example "5_2". */
  getItemIcon(id: number): number | string {
    // A missing, empty or zero season falls through to the lookup below, so the currency then
    // shows its plain picture.
    const season = id === ItemId.EventTokens ? UserConfigData.getControllerList('CurrencyActivityRes')[1] : undefined;
    // The lookup is a single step: the icon found isn't looked up again. Items without an entry
    // show their own picture.
    return season ? `${id}_${season}` : (iconOf.get(id) ?? id);
  },

  imgItemPath(id: number): string {
    // Going through resPaths instead of "this" lets the method work when it is passed on by
    // itself.
    return `res/img/item/item_${resPaths.getItemIcon(id)}`;
  },

  /** The path for a file name, which may be an item's number. */
  imgItemByname(file: string): string {
    // "10157.png" gives 10157, and "box.png" gives NaN. NaN and 0 both count as no number.
    const id = Number(file.split('.')[0]);
    // A numbered file loses its ending, so "10157.png" becomes "item_10000", while other names
    // keep theirs.
    const name = id ? `item_${resPaths.getItemIcon(id)}` : file;
    return `res/img/${name.includes('changeIcon') ? 'itemChange' : 'item'}/${name}`;
  },

  /** The path of a player's picture. Numbers above 10000 stand for items. */
  imgIco(id: number): string {
    // 10000 itself is still a player's picture. Shared pictures don't count here: 10502 gives
    // item_10502, not item_10000.
    return id > 10000 ? `res/img/item/item_${id}` : `res/img/headIco/ico_${id}`;
  },
};
