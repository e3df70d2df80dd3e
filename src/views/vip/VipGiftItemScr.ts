/*
 * Draws one row of the pack list and guards its purchase. The list's data reaches show, which sets
 * texts, items, goods and face, while the check installed at load reads the row's current data
 * when it runs.
 */
import type { BuyButton } from '#common/forms/BuyButton';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { PlayerRecord } from '#data/PlayerRecord';
import type { FlashPack } from '#data/vipGifts';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { offerUpgrade } from './offerUpgrade';

/** A pack for players of a certain VIP level. */
export class VipGiftItemScr extends RowBase<FlashPack> {
  readonly title!: Label;
  readonly items!: ItemStrip;
  readonly face!: Faces;
  /** The former price, and the line that crosses it out. */
  readonly before!: Label;
  readonly strike!: Node;
  readonly buy!: BuyButton;

  override onLoad(): void {
    // Returning false refuses the purchase, and the player is offered an upgrade instead. A pack
    // for level 4 is refused at level 3 and allowed from level 4 on.
    this.buy.allows = () => {
      // A row that has no data yet counts as level 0.
      const { level = 0 } = this.data ?? {};
      const may = PlayerRecord.VipLevel() >= level;
      if (!may) offerUpgrade(level, 'tip_337');
      return may;
    };
  }

  show({ goods, title, before, items, state }: FlashPack): void {
    say(this.title, title);
    this.items.fill(items, state === 'bought');
    this.before.string = `${i18nMgr._getLabel('tip_344')} ${i18nMgr._getLabel(before)}`;
    // The width is taken after the text is set, because the line has to fit this pack's price. It
    // is 8 wider than the label.
    this.strike.width = this.before.node.width + 8;
    this.buy.goods = goods;
    this.face.shown = state;
  }
}
