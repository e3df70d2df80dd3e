import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { ownPurse } from '#data/room/ownPurse';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { consoleLog } from '#GameUtils/consoleLog';
import { timeStampToYYMMDD } from '#GameUtils/dates';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import type { EventName } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SDKManager } from '#platform/SDKManager';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { ChargeKind } from '#rules/ChargeKind';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { AutoDefine } from '#rules/room/AutoDefine';
import { awardsSeen, book, credit, showWin3AlertDrop } from '../items/awards';
import { clearWaiting } from '../navigation/overlays';
import { sceneBase } from '../navigation/sceneBase';
import { showWin2 } from '../navigation/windows';
import { tellReason } from '../page/refusals';
import { SaiJiInfoDate } from '../season/SaiJiInfoDate';
import { Alert } from '../windows/Alert';
import { again, inLobby, inRoom } from './effects';
import { ordered } from './takesVouchers';

type Charge = ResponseOf<'ChargeInLobbery'>;

const { NotifyKey } = G;
const post = (name: EventName, ...details: unknown[]) => LNotificationCenter.postNotification(name, ...details);

/** Cards that pay out every day, beginning with the day of the purchase. */
const cards: Readonly<Partial<Record<number, (state: number) => void>>> = {
  [ChargeKind.MonthCard]: (state) => UserConfigData.setMonthCardState(state),
  [ChargeKind.SilverCard]: (state) => UserConfigData.setWeekCardState(state),
  [ChargeKind.GoldCard]: (state) => UserConfigData.setGoldCardState(state),
};
/** Whether a charge bought one of the lucky bags. */
const isLuckyBag = (type: number) => type >= 13 && type <= 26;
/** Whether an award's number stands for VIP points or a similar figure, not for an item. The player's record tells these figures. */
const isFigure = (id: number) => id === 100 || id === 101;
const isCannon = (id: number) => id > 10200 && id < 10211;
const isWing = (id: number) => id > 10301 && id < 10311;
/** The stronger of the two buffs that the tortoise's packs sell. */
const strongBuff = ItemId.FreeScatter;

/** Gives the player what they have bought. Only the server's message does this, no matter how they have paid. */
export const ChargeResults = {
  /** Call this before any window opens: observers are called in order, so the windows then see the new values. */
  init(): void {
    observe(ChargeResults, 'ChargeInLobbery', onLobby);
    observe(ChargeResults, 'ChargeInLobberyAgain', onAgain);
    observe(ChargeResults, 'ChargeInGame', onRoom);
    observe(ChargeResults, 'CriticalGiftScoreResp', onCrit);
    observe(ChargeResults, 'OperateError', forgetOrder);
    // An order on the last connection has failed, or the next login's balance includes what it has cost.
    observe(ChargeResults, 'ServerInited', forgetOrder);
  },
};

/**
 * Credits the gold that a pack's multiplier has brought. The player gets it at once; the window that shows it waits until the pack's other
 * awards have been seen.
 */
async function onCrit(crit: ResponseOf<'CriticalGiftScoreResp'>): Promise<void> {
  const { Score = 0, AddScore1 = 0, AddScore2 = 0 } = crit;
  if (Score === 0) return;
  credit([{ ID: ItemId.Gold, Counts: Score + AddScore1 + AddScore2 }]);
  const scene = sceneBase();
  await awardsSeen();
  if (scene === sceneBase()) showWin2('Win2CoinCritEffect', (_window, script) => script?.init(crit));
}

function onLobby(charge: Charge): void {
  const { Type = 0, Cannon } = charge;
  consoleLog('===========大厅充值成功消息:', charge);
  // A purchase without items opens no window that would remove the waiting mask.
  clearWaiting();
  post(NotifyKey.ON_AUTO_SHOOT_RESUME);
  takeFigures(charge);
  if (Cannon) PlayerRecord.setCannon(Cannon);
  cards[Type]?.(1);
  const shown = takeItems(charge);
  inLobby[Type]?.();
  if (shown.length > 0 && Type === ChargeKind.DayOffer) post(NotifyKey.UP_YIYUANDATA);
  else if (Type === ChargeKind.Hammers) show(shown, () => post(NotifyKey.ON_PIGGY_BUY_SUCCESS));
  else if (!showLadder(Type, shown)) show(shown, () => post(NotifyKey.ON_RECHANGE_COMPLETED, shown));
  finish(Type);
  post(NotifyKey.ON_RECHANGE_CRT_TRIBE);
  report();
}

/** Handles a charge that the server reports later, for example because the connection was lost during the purchase. */
function onAgain(charge: Charge): void {
  const { Type = 0, Cached } = charge;
  post(NotifyKey.ON_AUTO_SHOOT_RESUME);
  consoleLog('ChargeInLobberyAgain');
  if (Cached !== 1) takeFigures(charge);
  cards[Type]?.(1);
  const shown = takeItems(charge);
  again[Type]?.();
  if (!showLadder(Type, shown)) show(shown);
  finish(Type);
  post(NotifyKey.ON_RECHANGE_CRT_TRIBE);
}

function onRoom(charge: Charge): void {
  const { Type = 0, UserID, VipLevel, Recharge, Cannon, Diamond, SMoney } = charge;
  consoleLog('游戏充值成功ChargeInGame msg: ', charge);
  const tooOften = Type === OfferFamily.Dolls ? 'tip_1033' : 'tip_207';
  if (tellReason('ChargeInGame', charge, { tooFewVouchers: 'server_29', tooOften, failed: 'game_283' })) {
    forgetOrder();
    clearWaiting();
    return;
  }
  post(NotifyKey.ON_AUTO_SHOOT_RESUME);
  if (UserID !== PlayerRecord.UserID()) return;
  clearWaiting();
  const chair = GameSceneData.getUserChairId();
  if (VipLevel) {
    PlayerRecord.setVipLevel(VipLevel);
    GameSceneData.updatePlayerVipLevel(chair, VipLevel);
  }
  if (Recharge) PlayerRecord.set_TotalRecharge(Recharge);
  if (Cannon) PlayerRecord.setCannon(Cannon);
  if (Diamond) GameSceneData.updatePlayerDiamond(chair, Diamond);
  takeVouchers(SMoney);
  cards[Type]?.(1);
  // The season's goods can also be bought in the lobby. There is no seat to credit there: the new balance includes the gold.
  const isAtTable = gamestate.chkCanSendInFishing() && !GameSceneData.isSpecialLogin;
  if (!isAtTable) takeFigures(charge);
  const take = () => takeItems(charge, (gold) => isAtTable && ownPurse.addScore(gold, AutoDefine.Charge));
  if (Type === ChargeKind.Season) {
    take();
    SaiJiInfoDate.onPaySuccess(charge.CfgExpireAward?.Info ?? []);
    finish(Type);
    return;
  }
  inRoom[Type]?.();
  const shown = take();
  showInRoom(Type, shown);
  post(NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, Type);
  post(NotifyKey.ON_RECHANGE_COMPLETED);
  post(NotifyKey.ON_UPDATE_USER_INFO);
  if (StepPaymentData.allTopupQuene.length === 0 && Type !== ChargeKind.FirstCharge) {
    consoleLog(PlayerRecord.Cannon());
    post(NotifyKey.ON_RESUME_AUTO_UNLOCK_CANNON);
  }
  report();
}

/** Sets the new totals. Values that the server doesn't send stay as they are. In the festivals' room the player's seat gets them, too. */
function takeFigures({ Score, VipLevel, Diamond, Recharge, SMoney }: Charge): void {
  if (GameSceneData.isSpecialLogin) {
    const chair = GameSceneData.getUserChairId();
    if (Score !== undefined) GameSceneData.updatePlayerScore(chair, Score);
    if (Diamond !== undefined) GameSceneData.updatePlayerDiamond(chair, Diamond);
  }
  if (Score !== undefined) PlayerRecord.setScore(Score);
  if (VipLevel !== undefined) PlayerRecord.setVipLevel(VipLevel);
  if (Diamond !== undefined) PlayerRecord.setDiamond(Diamond);
  if (Recharge !== undefined) PlayerRecord.set_TotalRecharge(Recharge);
  takeVouchers(SMoney);
}

/** Sets how many vouchers are left. A server that leaves out zeros doesn't tell this if the purchase has cost the last ones. */
function takeVouchers(left = Math.max(0, PlayerRecord.SMoney() - ordered.vouchers)): void {
  PlayerRecord.setSMoney(left);
  ordered.vouchers = 0;
}

function forgetOrder(): void {
  ordered.vouchers = 0;
}

/** Puts the items into the bag and returns those to be shown. In a room, `seatGold` receives the gold, and new wings are put on. */
function takeItems({ Award, CfgExpireAward, BackPack, Cached }: Charge, seatGold?: (gold: number) => void): AwardItem[] {
  // A new VIP level brings its own cannon, and a higher multiple gives the plain cannon its second barrel.
  CannonData.initVipCannon();
  for (const { ID = 0, Counts = 0, Expire } of Award) {
    if (isFigure(ID) || Counts <= 0) continue;
    if (ID === ItemId.Gold && seatGold) seatGold(Counts);
    else if (ID === ItemId.Tickets) book([{ ID, Counts }]);
    else BagData.addItemCnt(ID, Counts, Expire);
  }
  const bought = CfgExpireAward?.Info ?? [];
  const player = PlayerRecord.UserID();
  for (const { ID = 0, Counts = 0 } of bought) {
    // A charge that is reported later may have been reported before. The dragon king's room tells how many coins the player has.
    if (ID === ItemId.DragonKingCoin && Cached !== 1) {
      PlayerRecord.upDragonKingCoin(Counts);
      post(NotifyKey.ON_LONGWANG_COIN1);
    }
    if (isCannon(ID)) LS.set(G.last_general_paoId + player, ID);
    if (isWing(ID) && seatGold) LS.set(G.last_wing + player, ID);
  }
  if (BackPack && BackPack.Info.length > 0) {
    // Each of these entries replaces the one in the bag. An item without `Expire` no longer expires.
    for (const { ID = 0, Counts = 0, Expire = 0 } of BackPack.Info) BagData.setItemCnt(ID, Counts, Expire);
    post(NotifyKey.ON_COIN_JBJC);
    post(NotifyKey.ON_BAG_DATA_UPDATE);
  }
  const isShown = ({ ID = 0, Counts = 0 }: AwardItem) => !isFigure(ID) && Counts > 0;
  return bought.filter(isShown).map((item) => ({ ...item, ShowExpire: item.Expire }));
}

/** Shows what was bought. The player has it already. */
function show(items: AwardItem[], closed?: () => void): void {
  showWin3AlertDrop(items, null, false, closed);
}

/** Shows the awards of the first charge or of a step of the ladder. Returns false if the charge is neither. */
function showLadder(type: number, items: AwardItem[]): boolean {
  if ((type !== ChargeKind.FirstCharge && type !== ChargeKind.Ladder) || items.length === 0) return false;
  if (type === ChargeKind.Ladder) StepPaymentData.addPaymentId();
  else UserConfigData.setFirstRecharge(1);
  show(items, () => post(type === ChargeKind.Ladder ? NotifyKey.ON_UPDATE_STEP_PAYMENT : NotifyKey.ON_FIRST_RECHARGE_COMPLETED));
  return true;
}

function showInRoom(type: number, items: AwardItem[]): void {
  // A crit pack's items are shown together with its gold, as soon as its multiplier is known.
  if (items.length === 0 || type === OfferFamily.Crits) return;
  if (type === ChargeKind.FirstCharge) {
    UserConfigData.setFirstRecharge(1);
    show(items, () => Alert.alertTxt('game_92', () => post(NotifyKey.ON_FIRST_RECHARGE_COMPLETED)));
  } else if (isLuckyBag(type)) {
    show(items, () => post(NotifyKey.ON_ERERY_FUDAI_RECHARGE_SUCCESS));
  } else if (type === ChargeKind.Newcomers) {
    show(items, () => post(NotifyKey.ON_PLAYER_GIFTBAG_RECHANGE));
  } else if (type === OfferFamily.Mooncakes) {
    show(items, () => post(NotifyKey.HHYYJiXiangYueBing));
  } else {
    if (type === OfferFamily.Tortoise) takeSeaBuffs(items);
    if (!showLadder(type, items)) show(items);
  }
}

/** Gives the player's seat the buffs of a tortoise pack. They last until the end of the day. */
function takeSeaBuffs(items: readonly AwardItem[]): void {
  const isStrong = items.some(({ ID }) => ID === strongBuff);
  LS.set(`xuanwuGt${isStrong ? 2 : 1}${PlayerRecord.UserID()}`, timeStampToYYMMDD(GlobalTimer.getServerTimeM()));
  const chair = GameSceneData.getUserChairId();
  for (const buff of isStrong ? [strongBuff, ItemId.ShellBreaker2] : [ItemId.ShellBreaker1])
    GameSceneData.setExampleExchangeBuff(chair, buff);
  post(NotifyKey.ON_CRAB_BUFFER);
}

function finish(type: number): void {
  post(NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, type);
  post(NotifyKey.ON_UPDATE_USER_INFO);
}

function report(): void {
  SDKManager.dateReport({ sdkName: 'bnl', type: 'paysuccess' });
}
