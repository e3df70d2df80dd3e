import { AppConfig } from '#cfg/AppConfig';
import { Mgr } from '#common/Mgr';
import { hearAnswers } from '#common/page/requests';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import { type Gift, GiftPage } from '#data/giftShop';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';

/** The server sends this instead of an item's id when real goods have been ordered. */
const ordered = 100;
/** Channels whose players can't see a list of their orders. */
const withoutRecords = [20, 30, 31, 32, 33, 50, 51, 52, 100];

/** Whether the player can afford a gift and may have it. If not, shows the reason. */
export function canRedeem({ PageType, Lottery = 0, YiLing = 0, Integral = 0, Gold = 0, Vip = 0 }: Gift, byTokens: boolean): boolean {
  const vip = PlayerRecord.VipLevel();
  const least = UserConfigData.findCfg('gift');
  const isShort = PageType === GiftPage.pearls && (Integral > PlayerRecord.FishScore() || Gold > PlayerRecord.Score());
  const faults = [
    [PlayerRecord.Lottery() < Lottery, 'tip_257'],
    [byTokens && PlayerRecord.YiLingCounts() < YiLing, 'tip_258'],
    [isShort, 'tip_260'],
    [vip < least, 'tip_261', least],
    [vip < Vip, 'tip_262', Vip],
  ] as const;
  const fault = faults.find(([isWrong]) => isWrong);
  if (fault) Mgr.alertTxt(fault[1], fault.slice(2) as number[]);
  return !fault;
}

/** Handles the answers to all exchanges, even if the window that has sent the request is closed. */
export function hearExchanges(): void {
  hearAnswers('GiftExchange', settle);
}

function settle(reply: ResponseOf<'GiftExchange'>): void {
  const { Integral, YiLingCounts = 0, Prop, PropCfg } = reply;
  if (!Prop) return;
  const { ID = 0, Counts = 0, Expire } = Prop;
  PlayerRecord.setFishScore(Integral);
  PlayerRecord.setYiLingCounts(YiLingCounts);
  takeMoney(reply, ID, Counts);
  if (ID >= ItemId.Vouchers && ID !== ordered) BagData.addItemCnt(ID, Counts, Expire);
  LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_USER_INFO);
  if (ID !== ordered) Mgr.showWin3AlertDrop([{ ID, Counts, ShowExpire: PropCfg?.Expire }], null, false);
  else Alert.alertTxt(withoutRecords.includes(AppConfig.release.APP_CHANEL) ? 'tip_265' : 'tip_264');
}

/** Sets the balances. The server's numbers for gold and coupons include what was given, the one for diamonds doesn't. */
function takeMoney({ Score = 0, Lottery = 0, Diamond = 0 }: ResponseOf<'GiftExchange'>, item: number, count: number): void {
  if (!gamestate.chkCanSendInFishing()) {
    PlayerRecord.setScore(Score);
    PlayerRecord.setLottery(Lottery);
    PlayerRecord.setDiamond(item === ItemId.Diamonds ? Diamond + count : Diamond);
    return;
  }
  const own = GameSceneData.getUserChairId();
  const before = (money: number, balance: number) => (item === money ? balance - count : balance);
  GameSceneData.updatePlayerScore(own, before(ItemId.Gold, Score));
  GameSceneData.updatePlayerLottery(own, before(ItemId.Tickets, Lottery));
  GameSceneData.updatePlayerDiamond(own, Diamond);
  GameSceneData.addPlayerInfosWithPandora(own, item, count);
}
