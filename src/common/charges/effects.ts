import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { EventName } from '#GameUtils/NotifyKey';
import { UtilsCoroutine } from '#GameUtils/UtilsCoroutine';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { MessageName, RequestOf } from '#proto/messages';
import { closeWin1, closeWin2 } from '../mgr/windows';

/** By the kind of offer: who is told, asked or closed when it has been bought. Open pages ask anew by themselves. */
type Effects = Readonly<Partial<Record<number, () => void>>>;

const { NotifyKey } = G;
/** The pack of the first charge. */
const firstPack = 3011;

const post = (name: EventName) => () => LNotificationCenter.postNotification(name);
const send =
  <Name extends MessageName>(name: Name, body?: Partial<RequestOf<Name>>) =>
  () =>
    SocketMananger.send(name, body as never);
/** The server needs a moment to reckon the crit. */
const fetchCrit = () => UtilsCoroutine.waitByKey('JBBJ', 0.3, send('CriticalGiftScoreResp'));
const takeFirstPack = () => {
  UserConfigData.setFirstRecharge(firstPack);
  closeWin1();
  StepPaymentData.clearTopupQuene();
};

/** Kinds whose effects are the same in the lobby, in a room and when they are told once more. */
const everywhere: Effects = {
  43: post(NotifyKey.ON_SUPER_VIP_RECHARGE_SUCCESS),
  44: post(NotifyKey.ON_SUPER_VIP_RECHARGE_SUCCESS),
  59: takeFirstPack,
  62: post(NotifyKey.NationalDay2Up),
  63: post(NotifyKey.NationalDay3Up),
  81: fetchCrit,
};

/** What a purchase of the lobby that is told once more sets off. */
export const again: Effects = {
  ...everywhere,
  10: post(NotifyKey.ON_WAKUANG_RECHARGE_SUCCESS),
  11: post(NotifyKey.ON_TULONG_RECHARGE_SUCCESS),
  22: post(NotifyKey.ON_DAILY_CHARGE_FIRST),
  48: post(NotifyKey.ON_ACTIVITY_COOKING_RECHANGE),
  51: post(NotifyKey.ON_NEWYEARCUT_BUY_SUCCESS),
  61: post(NotifyKey.ON_ARTIFACT_REPURCHASE),
  82: send('GoodLuckGoldAwardReq', { Type: 3 }),
  83: send('GoodLuckGoldAwardReq', { Type: 5 }),
};

export const inLobby: Effects = {
  ...again,
  22: undefined,
  42: post(NotifyKey.ON_GROWTH_COMPLETED),
  46: post(NotifyKey.ON_DAILY_CHARGE_FIRST),
  47: post(NotifyKey.ON_DAILY_CHARGE_AGAIN),
  53: send('DailyRecharge'),
  60: send('DailyRecharge'),
  64: post(NotifyKey.NationalDay5Up),
  65: post(NotifyKey.LuckyGift),
  77: closeWin2,
};

export const inRoom: Effects = {
  ...everywhere,
  12: post(NotifyKey.ON_LUCKGIFT_RECHARGE_SUCCESS),
  42: post(NotifyKey.ON_GROWTH_COMPLETED),
  57: post(NotifyKey.ON_PAYSEALEGEND_SUCCESS),
  59() {
    takeFirstPack();
    LNotificationCenter.postNotification(NotifyKey.cpl_close_first_charge_btn);
  },
  63() {
    LNotificationCenter.postNotification(NotifyKey.Win1ActivityDE);
    LNotificationCenter.postNotification(NotifyKey.NationalDay3Up);
  },
  64: post(NotifyKey.NationalDay5Up),
  66: send('SCGetQiXiGift'),
  67: post(NotifyKey.buy_qixi_xianwa_success),
  69: closeWin2,
  73: send('LongnvSurpriseGiftResp'),
  77: closeWin2,
  78: post(NotifyKey.HHYYJiXiangYingfu),
  80: send('WealthfundItem_BY'),
};
