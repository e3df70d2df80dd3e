/*
 * Maps a type and a number to what a jump does, and holds the functions for targets that need a
 * check or a parameter first. `go` in jump.ts looks up the entry: it opens a string with `show`,
 * passes a pair to `enterRoom`, and calls a function with `show`. Functions that call `showWin1`
 * themselves ignore `show`, so their windows open in the usual way even if the jump is a pop-up.
 * The functions read the player's data and the room at the time of the jump, while the names from
 * `entries` are read once, when the module loads.
 */
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { NewHandData } from '#data/NewHandData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { consoleLog } from '#GameUtils/consoleLog';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { OfferFamily } from '#rules/OfferFamily';
import { ShopType } from '../charges/ShopManager';
import { entries } from '../windows/entries';
import { showActivity, showDownApk, showRealNameWin, showShop, showWin1ChkIn, showWin1Rank } from './features';
import type { WindowName } from './names';
import { alertTxt } from './overlays';
import { getMainName, showMatch } from './places';
import { roomController } from './roomController';
import { enterRoom, quickGame } from './rooms';
import { sceneName } from './sceneBase';
import { moonWindow } from './specialRoom';
import { tell } from './tell';
import { type ShowWindow, showWin1 } from './windows';

/**
 * What a jump does: it opens the window with this name, enters the room of this kind and level, or calls the function. `show` opens a
 * window, either as usual or as a pop-up.
 */
export type Target = WindowName | readonly [kind: string, level: number] | ((show: ShowWindow) => void);

/**
 * The names come from `entries`, so a jump opens the same window as the entry does, and a change
 * there applies here too.
 */
const { taskBtn, findDragonBtn, btnOntimereward, exchangeBtn, giftBtn, mailBtn, shareBtn, goldCardBtn, vipBtn } = entries;
const secretShop = entries.seriousShopBtn.window;
const crabs = 'Win1CrabChargeAndRank';
const dragonKing = 'Win1DragonKingbirthAndKeystand';

/** The targets of jumps, by type and number. Numbers that are missing here lead nowhere. */
export const targets: Partial<Record<number, Record<number, Target>>> = {
  // Rooms
  1: {
    10001: ['by', 1],
    10002: ['by', 2],
    10003: ['by', 3],
    10004: ['by', 4],
    10005: offerDownload,
    10006: offerDownload,
    10007: offerDownload,
    10008: ['temple', 1],
    10009: ['temple', 1],
    10010: ['temple', 1],
    // The arrow drops the argument. `go` calls each function with `show`, which `quickGame` would
    // otherwise take for the multiple.
    10011: () => quickGame(),
    10012: ['temple', 2],
  },
  // Windows of the fishing room
  2: {
    20001: 'Win1FishCouponLottery',
    20002: goToRiches,
    20003: 'Win2OnlineReward',
    // A row carries only a type and a number, so each page of such a window has a number of its
    // own.
    20004: () => showCrabs(1),
    20005: () => showCrabs(2),
    20006: () => showDragonKing(1),
    20007: () => showDragonKing(2),
  },
  // Windows of the lobby
  3: {
    30001: 'Win1RankHuanlezha',
    30002: showWin1Rank,
    30003: findDragonBtn.window,
    30004: taskBtn.window,
    30005: showWin1ChkIn,
    30006: btnOntimereward.window,
    30007: bindPhone,
    30008: exchangeBtn.window,
    30009: showActivity,
    30010: giftBtn.window,
    30011: mailBtn.window,
    30015: goToMatch,
    30016: showDownApk,
    30017: showDownApk,
    // Opens only while the lobby's scene is the current one. In any other scene the jump does
    // nothing.
    30019: () => sceneName() === getMainName() && showWin1(secretShop),
    30020: shareBtn.window,
  },
  // Windows that open anywhere, also as pop-ups
  4: {
    40001: showFirstCharge,
    40002: (show) => showShop(ShopType.daily, show),
    40003: (show) => showShop(ShopType.cannon, show),
    40004: (show) => showShop(ShopType.gold, show),
    40005: (show) => showShop(ShopType.diamonds, show),
    40006: (show) => showShop(ShopType.weekly, show),
    40007: (show) => showShop(ShopType.daily, show),
    40008: goldCardBtn.window,
    40009: 'Win2SevenDayReward',
    40010: showRoomOffer,
    40011: showRealNameWin,
    40012: showWin1ChkIn,
    40013: giftBtn.window,
    40014: showActivity,
    40015: bindPhone,
    40016: vipBtn.window,
    40017: 'Win1LuckyBag',
    40020: 'Win1Cstb',
    40021: 'Win1LuckyMoneyMain',
    40022: 'Win1QiXiJQJH',
    // The name is asked for at each jump, not when the table is built, so it can depend on the
    // present state.
    40023: (show) => show(moonWindow()),
    40024: 'Win1CoinCrit',
    40025: 'Win1Csjj',
    40026: 'Win2ShopMore',
  },
};

/** Offers to download the app. A player who has left a room for this enters it again. */
function offerDownload(): void {
  showDownApk();
  // Only a player who still has the room's controller and is in the state of leaving goes back. A
  // jump from the lobby ends here.
  if (!roomController() || gamestate.getstate() !== GameState.isexiting) return;
  const room = GameSceneData.getCacheRoomInfo();
  consoleLog('==========gameJump==cachInfo:', room);
  // Without a name, or with level 0, there is no room to return to, so the quick start chooses
  // one.
  if (room?.GameName && room.Level) enterRoom(room.GameName, room.Level);
  else quickGame();
}

function goToRiches(): void {
  // Only the number 0 closes the entry, and a VIP level equal to the limit is enough.
  const isOpen = UserConfigData.findCfg('yybfEntry') !== 0 && PlayerRecord.VipLevel() >= UserConfigData.findCfg('yybfVip');
  if (!isOpen) alertTxt('tip_25');
  else if (GameServiceOptionData.getSerConf('riches', 1)) GameSceneData.setSendExitState('riches');
  else alertTxt('tip_482');
}

function showCrabs(page: number): void {
  const room = roomController();
  // The callback runs before the window's hooks, so the page is set by the time they start.
  // Outside of the room nothing opens.
  if (room) showWin1(crabs, (window) => tell(window, crabs, 'init', room, page));
}

function showDragonKing(page: number): void {
  if (roomController()) showWin1(dragonKing, (_window, eggs) => eggs.init(page));
}

function bindPhone(show: ShowWindow): void {
  if (PlayerRecord.chkPhoneBinded()) alertTxt('tip_26');
  else show('Win1BindTel');
}

function goToMatch(): void {
  // The cannon is checked first, so a player who fails both checks sees only the first reason. A
  // cannon of exactly 100 passes.
  if (PlayerRecord.Cannon() < 100) alertTxt('tip_213');
  else if (PlayerRecord.VipLevel() < UserConfigData.findCfg('matchSwitchVip')) alertTxt('tip_482');
  else showMatch();
}

function showFirstCharge(show: ShowWindow): void {
  // Tasks with -1 are left out. Without any task info `ids` is undefined and nothing opens.
  const open = NewHandData.getNewHandTaskInfo()?.filter((task) => task.IsGet !== -1);
  const ids = open?.map((task) => task.ID);
  if (ids) show('Win2FirstCharge', (_window, offer) => offer.setTaskIds(ids));
}

/** Opens the offers of the room that the player is in. */
function showRoomOffer(show: ShowWindow): void {
  // Without a cached room, the name '' and level 0 match none of the windows, so the last branch
  // runs. For example, "by" 5 shows the offers of `FourthRoom`, "captain" those of `UsualRooms`,
  // and "by" 1 also ends in the last branch.
  const { GameName = '', Level = 0 } = GameSceneData.getCacheRoomInfo() ?? {};
  const isTop = GameName === 'by' && Level > 3;
  if (isTop || GameName === 'captain' || GameName === 'hunter') {
    const family = isTop ? OfferFamily.FourthRoom : OfferFamily.UsualRooms;
    show('Win2ExampleRecharge', (_window, offers) => offers.setRechargeInfo(family));
  } else if (GameSceneData.isByOrCPL() && Level === 2) show('Win2ExampleRechargeZY');
  else if (GameSceneData.isByOrCPL() && Level === 3) show('Win2ExampleRechargeLN');
  else StepPaymentData.onCompeleteTopup();
}
