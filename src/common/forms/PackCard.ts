import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '../../i18n/i18nMgr';
import { say } from '../../i18n/say';
import { type Awards, awardItems } from '../items/awardItems';
import type { BuyButton } from './BuyButton';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** Goods for money. Its texts are keys, or shown as they are. */
export interface Pack {
  /** A row of `CfgQuickRecharge`, which tells the price. */
  readonly goods: number;
  readonly title: string;
  readonly awards: Awards;
  /** What else it does. */
  readonly note?: string;
  /** What it cost before. */
  readonly was?: string;
  /** Praise on a ribbon, and in a few letters on a seal. */
  readonly tag?: string;
  readonly seal?: string;
  /** How often it was bought, and how often it can be. */
  readonly limit?: readonly [bought: number, allowed: number];
  /** Why it can't be bought yet. */
  readonly locked?: string;
}

/** A card or a row of `Packs`. */
export class PackCard extends RowBase<Pack> {
  readonly title!: Label;
  readonly awards!: ItemStrip;
  readonly note!: Label;
  readonly was!: Label;
  readonly strike!: Node;
  readonly limit!: Label;
  readonly buy!: BuyButton;
  /** These lie on a sign, which is there only with them. */
  readonly tag!: Label;
  readonly seal!: Label;
  readonly locked!: Label;
  /** How much larger an award is that comes alone. */
  alone = 1;

  show({ goods, title, awards, note = '', was = '', tag, seal, limit, locked }: Pack): void {
    say(this.title, title);
    this.awards.fill(awards);
    this.awards.node.setScale(awardItems(awards).length === 1 ? this.alone : 1);
    this.note.node.active = note !== '';
    say(this.note, note);
    this.was.node.active = was !== '';
    say(this.was, was);
    this.strike.width = this.was.node.width + 8;
    this.limit.node.active = limit !== undefined;
    if (limit) this.limit.string = `${i18nMgr._getLabel('game_203')} ${limit.join('/')}`;
    this.buy.goods = goods;
    this.buy.setLeft(limit ? limit[1] - limit[0] : 1);
    this.buy.node.active = locked === undefined;
    for (const [words, text] of [
      [this.tag, tag],
      [this.seal, seal],
      [this.locked, locked],
    ] as const) {
      if (words.node.parent) words.node.parent.active = text !== undefined;
      say(words, text ?? '');
    }
  }
}
