import { ActivityData } from '#data/ActivityData';
import { CaiShenData } from '#data/CaiShenData';
import { FuncCfg } from '#data/FuncCfg';
import { NewHandData } from '#data/NewHandData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { LS } from '#GameUtils/LS';
import { OfferFamily } from '#rules/OfferFamily';
import { QiRi } from '../redPoints/messages';
import { RedPointManager } from '../redPoints/RedPointManager';
import { FunSwitchManager } from './FunSwitchManager';

const { getSwitchState } = FunSwitchManager;
/** The Qixi carnival among the activities. */
const carnival = 3065;

/** For some rows of `CfgPopupUi`: whether the window has something to tell the player now. All other windows always have. */
const rules: Partial<Record<number, () => boolean>> = {
  1: () => !UserConfigData.chkHasFirstRecharge() && (NewHandData.getNewHandTaskInfo() ?? []).some(({ IsGet }) => IsGet !== -1),
  3: () => StepPaymentData.isHidePaymentEntrance() && UserConfigData.findCfg('newCharge') === 1,
  9: () => LS.get(`${PlayerRecord.UserID()}sevenday`) !== '1' && RedPointManager.chkWarnForSign() === QiRi.waiting,
  10: roomHasOffers,
  // The player may have given the real name elsewhere meanwhile.
  11: () => !PlayerRecord.getIsAuth(),
  12: () => RedPointManager.getRedState('sign') && getSwitchState('sign'),
  14: () => getSwitchState('act'),
  15: () => getSwitchState('MysteriousShop'),
  16: () => !FuncCfg.getPaymentCfg(OfferFamily.LuckyBags).some(({ id }) => UserConfigData.getFirstRecharge(id)),
  17: () => getSwitchState('downGiftShow'),
  20() {
    const [goldPerSecond, seconds] = CaiShenData.getOnHookInfos();
    return goldPerSecond * seconds > 0;
  },
  22: () => ActivityData.isActivityOpen(carnival) && UserConfigData.findCfg('jiaNianHuaShow').length > 0,
  23: () => ActivityData.getHHYYIsOpen(),
  25: () => CaiShenData.getStatus() === 1,
  26: () => getSwitchState('bandPhone'),
};

export const mayPopUp = (popup: number): boolean => rules[popup]?.() ?? true;

/** The first room and the second temple have no offers, and the fourth room has them only from VIP level 2 on. */
function roomHasOffers(): boolean {
  const room = GameSceneData.getCacheRoomInfo();
  if (!room) return false;
  const isUsual = GameSceneData.isByOrCPL();
  if (isUsual && (room.Level === 1 || (room.Level === 4 && PlayerRecord.VipLevel() < 2))) return false;
  if (room.GameName === 'temple' && room.Level === 2) return false;
  const [bought] = GameSceneData.checkRechargeType(GameSceneData.getUserChairId());
  return bought.includes(0);
}
