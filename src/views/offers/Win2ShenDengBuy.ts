/*
 * Offers a fixed amount of one item for diamonds. `init` chooses the item and sets the texts, the
 * cost and the check that the button uses; `onBuy` then sends the order. The player's diamonds and
 * bag change only when the server answers, and they take the server's figures.
 */
import { hasFault } from '#common/forms/input';
import type { PayButton } from '#common/forms/PayButton';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { say } from '#i18n/say';
import { ItemId } from '#rules/ItemId';

const Counts = 100;

/** Sells a hundred pieces of an item at once. */
export class Win2ShenDengBuy extends WinBase {
  readonly item!: CommProp;
  readonly nameLabel!: Label;
  readonly desLabel!: Label;
  readonly buy!: PayButton;

  private id = 0;

  /**
   * Must run before `onBuy`, which would otherwise order item 0. An item without a configuration
   * gets empty texts and the price 0.
   */
  init(id: number): void {
    this.id = id;
    const { Name = '', Description = '', BuyPrice = 0 } = FuncCfg.getItemDataByID(id) ?? {};
    this.item.setData({ id, num: Counts });
    say(this.nameLabel, Name);
    say(this.desLabel, Description);
    // A piece that costs 3 makes 300.
    const price = BuyPrice * Counts;
    this.buy.cost = [ItemId.Diamonds, price];
    // A function, so that the diamonds are compared as they are when it is called, not as they
    // were in `init`.
    this.buy.lacks = () => hasFault([PlayerRecord.Diamond() < price, 'tip_502']);
  }

  onBuy(): void {
    request({
      owner: this,
      name: 'BuyPropReq',
      body: { ID: this.id, Counts },
      // A missing `Diamond` is taken as 0 diamonds left.
      answered: ({ Diamond = 0, Info }) => {
        PlayerRecord.setDiamond(Diamond);
        for (const { ID = 0, Counts: bought = 0 } of Info?.Info ?? []) BagData.updateItem(ID, bought);
        // Posted once, after the loop, so that observers find all items updated.
        LNotificationCenter.postNotification(NotifyKey.ON_BAG_DATA_UPDATE);
        Mgr.alertTxt('tip_503');
        // The window may already be gone when the answer comes. The figures above are set in
        // either case.
        if (this.isValid) this.close();
      },
    });
  }
}
