/*
 * Splits a pack's prizes in two: the first gets its own picture, name and quality, the rest fill a
 * strip of items. A tap on the picture opens the tips for the id that show has kept, so show has
 * to run first.
 */
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { imgItemEx } from '#common/res/items';
import { BagData } from '#data/BagData';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { prizeOf } from '#rules/offerPrize';
import type { OfferRow } from '#rules/Tables';
import { showQuality } from '../profile/CannonCell';

/** A bag that contains a cannon or wings, and some other items. */
export class LuckyBagCard extends Component {
  readonly title!: Label;
  readonly quality!: Sprite;
  readonly cannonNode!: Node;
  readonly name!: Label;
  readonly desc!: Label;
  readonly awards!: ItemStrip;
  readonly buy!: BuyButton;

  /** The id of the cannon or the wings. */
  private look = 0;

  show(pack: OfferRow): void {
    // The order of the prizes matters: [[21, 1], [5, 10]] gives 21 as the look and leaves [5, 10]
    // for the strip. Without prizes the look is 0.
    const [[look = 0] = [], ...others] = prizeOf(pack);
    const row = BagData.getCannonCfg(look);
    this.look = look;
    imgItemEx(this.cannonNode, look);
    showQuality(this.quality, row?.Quality);
    say(this.title, pack.gift_title_res);
    say(this.name, row?.Name ?? '');
    say(this.desc, pack.gift_desc2);
    this.awards.fill(others);
    this.buy.goods = pack.id;
  }

  onCannon(): void {
    Mgr.showItemTipsByID(this.cannonNode, this.look);
  }
}
