/*
 * Fills one card of the gift shop's list from a ware and from the balances that PlayerRecord holds
 * at that moment. Nothing here listens for later changes, so a new balance appears only when show
 * runs again. The gift's PageType steers everything: goods have a picture, other gifts an item,
 * and only pearl gifts are measured in pearls and gold instead of coupons.
 */
import { RowBase } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { FuncCfg } from '#data/FuncCfg';
import { type Gift, GiftPage } from '#data/giftShop';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Button } from '#engine/controls/Button';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { ItemId } from '#rules/ItemId';

/** A gift, and whether it is in stock. */
export interface Ware {
  readonly gift: Gift;
  readonly stock: 'there' | 'gone' | 'untold';
}

const DAY = 86_400;

/** The picture's x while a text is shown beside it. */
export const ART_ASIDE = -72;

/** Shows a gift, its price, and how much of the price the player has. */
export class GiftCard extends RowBase<Ware> {
  readonly title!: Label;
  readonly art!: Node;
  readonly item!: CommProp;
  readonly picture!: Sprite;
  /** What is shown beside the picture. */
  readonly side!: Faces;
  readonly price!: Label;
  readonly days!: Label;
  readonly tokens!: Label;
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  readonly way!: Faces;
  readonly coupons!: Label;
  /** The buttons that are grey until the player can afford the gift. */
  readonly buttons: Button[] = [];

  show({ gift, stock }: Ware): void {
    const { PageType, Icon = '', Desc = '', Award, Lottery = 0, Integral = 0, Gold = 0, YiLing = 0 } = gift;
    const { Counts = 1, Expire = 0 } = Award ?? {};
    const isPearls = PageType === GiftPage.pearls;
    const isGoods = PageType === GiftPage.goods;
    // An Award without an ID counts as gold. Without an Award there is no item, and the title
    // falls back to Desc.
    const item = Award && FuncCfg.getItemDataByID(Award.ID ?? ItemId.Gold);
    const name = i18nMgr._getLabel(item?.Name ?? Desc);
    this.title.string = isGoods && !item ? name : `${name} x${Counts}`;

    this.item.node.active = !isGoods;
    this.picture.node.active = isGoods;
    // For goods, Icon names an image; for other gifts it holds an item id as text.
    if (isGoods) setSpriteFrame(this.picture, resPaths.imgItemByname(Icon));
    else this.item.setData({ id: Number(Icon) });

    this.side.shown = isPearls ? 'price' : isGoods ? stock : Expire > 0 ? 'days' : '';
    this.art.x = this.side.shown ? ART_ASIDE : 0;
    say(this.price, 'tip_254', shortNumber(Integral), shortNumber(Gold));
    // Expire is in seconds: 604,800 is shown as 7 days.
    say(this.days, 'common_22', Math.round(Expire / DAY));
    this.tokens.string = shortNumber(YiLing);

    const [have, need] = isPearls ? [PlayerRecord.FishScore(), Integral] : [PlayerRecord.Lottery(), Lottery];
    // A price of 0 would divide by zero, so 1 stands in for it. With 500 of 2,000 pearls the bar
    // is at 0.25.
    this.bar.progress = Math.min(1, have / (need || 1));
    this.progress.string = `${shortNumber(Math.min(have, need))}/${shortNumber(need)}`;
    this.way.shown = isPearls ? 'pearls' : 'coupons';
    this.coupons.string = shortNumber(Lottery);
    // The bar ignores gold, so a pearl gift can have a full bar and still be grey.
    const isPayable = have >= need && (!isPearls || PlayerRecord.Score() >= Gold);
    for (const button of this.buttons) button.looksOff = !isPayable;
  }
}
