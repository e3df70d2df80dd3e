import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { EventName } from '#GameUtils/NotifyKey';
import { UtilsCoroutine } from '#GameUtils/UtilsCoroutine';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { MessageName, RequestOf } from '#proto/messages';
import { ChargeKind } from '#rules/ChargeKind';
import { OfferFamily } from '#rules/OfferFamily';
import { closeWin1, closeWin2 } from '../navigation/windows';

/** For each kind of offer: the notification, request or closing of a window that follows its purchase. Open pages refresh themselves. */
type Effects = Readonly<Partial<Record<number, () => void>>>;

const { NotifyKey } = G;
/** The pack of the first charge. */
const firstPack = 3011;

const post = (name: EventName) => () => LNotificationCenter.postNotification(name);
const send =
  <Name extends MessageName>(name: Name, body?: Partial<RequestOf<Name>>) =>
  () =>
    SocketMananger.send(name, body as never);
let crits = 0;
/**
 * Requests the multiplier of a crit pack after a short delay, because the server needs a moment to calculate it. Each request has a key of its
 * own: with the same key, only the first of several packs would be paid.
 */
const fetchCrit = () => UtilsCoroutine.waitByKey(`JBBJ${++crits}`, 0.3, send('CriticalGiftScoreResp'));
const takeFirstPack = () => {
  UserConfigData.setFirstRecharge(firstPack);
  closeWin1();
  StepPaymentData.clearTopupQuene();
};

/** Effects that are the same in the lobby, in a room and for a charge that is reported later. */
const everywhere: Effects = {
  [ChargeKind.SilverCard]: post(NotifyKey.ON_SUPER_VIP_RECHARGE_SUCCESS),
  [ChargeKind.GoldCard]: post(NotifyKey.ON_SUPER_VIP_RECHARGE_SUCCESS),
  [ChargeKind.FirstPack]: takeFirstPack,
  [ChargeKind.HolidayBag]: post(NotifyKey.NationalDay2Up),
  [ChargeKind.LimitedOffers]: post(NotifyKey.NationalDay3Up),
  [OfferFamily.Crits]: fetchCrit,
};

/** Effects of a purchase that the server reports to the lobby later. */
export const again: Effects = {
  ...everywhere,
  [ChargeKind.Mining]: post(NotifyKey.ON_WAKUANG_RECHARGE_SUCCESS),
  [OfferFamily.Harpoons]: post(NotifyKey.ON_TULONG_RECHARGE_SUCCESS),
  [ChargeKind.DayOffer]: post(NotifyKey.ON_DAILY_CHARGE_FIRST),
  [OfferFamily.Kitchen]: post(NotifyKey.ON_ACTIVITY_COOKING_RECHANGE),
  [ChargeKind.YearCut]: post(NotifyKey.ON_NEWYEARCUT_BUY_SUCCESS),
  [ChargeKind.BuyAgain]: post(NotifyKey.ON_ARTIFACT_REPURCHASE),
  [OfferFamily.LuckyDice]: send('GoodLuckGoldAwardReq', { Type: 3 }),
  [OfferFamily.LuckyWheel]: send('GoodLuckGoldAwardReq', { Type: 5 }),
};

export const inLobby: Effects = {
  ...again,
  [ChargeKind.DayOffer]: undefined,
  [ChargeKind.GrowthFunds]: post(NotifyKey.ON_GROWTH_COMPLETED),
  [ChargeKind.DayCharge]: post(NotifyKey.ON_DAILY_CHARGE_FIRST),
  [ChargeKind.DayChargeAgain]: post(NotifyKey.ON_DAILY_CHARGE_AGAIN),
  [ChargeKind.Season]: send('DailyRecharge'),
  [ChargeKind.DayPacks]: send('DailyRecharge'),
  [OfferFamily.TurntableBadges]: post(NotifyKey.NationalDay5Up),
  [ChargeKind.LuckyTreasure]: post(NotifyKey.LuckyGift),
  [OfferFamily.Ceremony]: closeWin2,
};

export const inRoom: Effects = {
  ...everywhere,
  [ChargeKind.LuckyGift]: post(NotifyKey.ON_LUCKGIFT_RECHARGE_SUCCESS),
  [ChargeKind.GrowthFunds]: post(NotifyKey.ON_GROWTH_COMPLETED),
  [ChargeKind.LegendPasses]: post(NotifyKey.ON_PAYSEALEGEND_SUCCESS),
  [ChargeKind.FirstPack]() {
    takeFirstPack();
    LNotificationCenter.postNotification(NotifyKey.cpl_close_first_charge_btn);
  },
  [ChargeKind.LimitedOffers]() {
    LNotificationCenter.postNotification(NotifyKey.Win1ActivityDE);
    LNotificationCenter.postNotification(NotifyKey.NationalDay3Up);
  },
  [OfferFamily.TurntableBadges]: post(NotifyKey.NationalDay5Up),
  [ChargeKind.Love]: send('SCGetQiXiGift'),
  [OfferFamily.Dolls]: post(NotifyKey.buy_qixi_xianwa_success),
  [OfferFamily.Tortoise]: closeWin2,
  [OfferFamily.Surprise]: send('LongnvSurpriseGiftResp'),
  [OfferFamily.Ceremony]: closeWin2,
  [OfferFamily.Fortune]: post(NotifyKey.HHYYJiXiangYingfu),
  [OfferFamily.WealthFunds]: send('WealthfundItem_BY'),
};
