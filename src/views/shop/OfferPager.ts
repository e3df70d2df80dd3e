import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { BuyButton } from '../../common/forms/BuyButton';
import type { ItemStrip } from '../../common/forms/ItemStrip';
import { setSpriteFrame } from '../../common/utils/loading';
import { fullNumber } from '../../GameUtils/func/numbers';
import { say } from '../../i18n/say';
import type { Pack } from './packs';

/** Packs, one at a time in full. After the last comes the first. */
export class OfferPager extends Component {
  readonly title!: Label;
  readonly picture!: Sprite;
  readonly amount!: Label;
  readonly more!: ItemStrip;
  readonly note!: Label;
  readonly buy!: BuyButton;
  readonly arrows!: Node;

  /** It has been ordered. */
  ordered: ((pack: Pack) => void) | null = null;

  private packs: readonly Pack[] = [];
  private at = 0;

  /** Without packs nothing is shown. */
  fill(packs: readonly Pack[]): void {
    const shown = this.packs[this.at]?.goods;
    this.packs = packs;
    this.node.active = packs.length > 0;
    this.arrows.active = packs.length > 1;
    this.turnTo(
      Math.max(
        0,
        packs.findIndex(({ goods }) => goods === shown),
      ),
    );
  }

  onTurn(_event: unknown, by: string): void {
    this.turnTo(this.at + Number(by));
  }

  onOrdered(): void {
    const pack = this.packs[this.at];
    if (pack) this.ordered?.(pack);
  }

  private turnTo(at: number): void {
    const { length } = this.packs;
    this.at = (at + length) % (length || 1);
    const pack = this.packs[this.at];
    if (!pack) return;
    const { goods, title = '', picture, amount, item, more, note = '', isBought } = pack;
    say(this.title, title);
    setSpriteFrame(this.picture, `res/ui/goods/${picture}`);
    this.amount.string = `×${fullNumber(amount)}`;
    this.more.fill(more);
    say(this.note, note);
    this.buy.goods = goods;
    this.buy.setLeft(isBought ? 0 : 1);
    if (item === 0) this.buy.showBonus(amount);
  }
}
