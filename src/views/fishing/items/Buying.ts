import { ShopType } from '#common/charges/ShopManager';
import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Component } from '#engine/Component';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';

/** An item that the player needs, and what happens as soon as it was bought. */
interface Wish {
  item: number;
  /** How many must be bought, 1 by default. */
  count?: number;
  /** The lowest VIP level that can buy the item, and the text for players below it. */
  vip: number;
  vipText?: string;
  use(): void;
}

/** Buys items for diamonds, then does what they were bought for. Handles the answers to all purchases in the room. */
export class Buying {
  private wish: Wish | null = null;

  /** `booked` is called after each answer, when the bag is up to date. */
  constructor(
    owner: Component,
    private readonly booked: () => void,
  ) {
    observe(owner, 'BuyProp', (answer) => this.onBuyPropCallback(answer));
  }

  buy(wish: Wish): void {
    const { item, count = 1, vip, vipText = i18nMgr._getLabel('tip_169', [vip]) } = wish;
    const toShop = () => Mgr.showShop(ShopType.diamonds);
    if (PlayerRecord.Diamond() < count * (FuncCfg.getItemDataByID(item)?.BuyPrice ?? 0)) Alert.confirm('tip_168', toShop);
    else if (PlayerRecord.VipLevel() < vip) Alert.alertTxt(vipText, toShop, true);
    else {
      this.wish = wish;
      Mgr.waiting();
      SocketMananger.send('BuyProp', { ID: item, Counts: count });
    }
  }

  private onBuyPropCallback({ Diamond = 0, Info }: ResponseOf<'BuyProp'>): void {
    Mgr.clearWaiting();
    const bought = Info?.Info ?? [];
    // After a refused purchase, 0 doesn't mean that the player has no diamonds.
    if (Diamond > 0 || bought.length > 0) GameSceneData.updatePlayerDiamond(GameSceneData.getUserChairId(), Diamond);
    for (const { ID = 0, Counts = 0 } of bought) {
      BagData.addItemCnt(ID, Counts);
      if (ID === ItemId.Stone) SocketMananger.send('UnlockCannon', {});
      if (ID === ItemId.SoulStone) LNotificationCenter.postNotification(NotifyKey.update_jingpo);
    }
    const { wish } = this;
    this.wish = null;
    this.booked();
    // If the server refused this purchase, the answer belongs to another one and doesn't contain the item.
    if (wish && bought.some(({ ID }) => ID === wish.item)) wish.use();
  }
}
