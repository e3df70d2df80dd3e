import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { ItemId } from '#rules/ItemId';
import { type Awards, amountOf, awardItems, insteadOfOwned } from '../items/awardItems';
import { summed } from '../items/awards';
import type { CommProp } from '../items/CommProp';
import { getRechargePricetag } from '../items/decorations';
import { setSpriteFrame } from '../res/loading';
import type { BuyButton } from './BuyButton';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** Goods for money. Its texts are keys, or shown as they are. */
export interface Pack {
  /** A row of `CfgQuickRecharge`, which tells the price. */
  readonly goods: number;
  readonly title?: string;
  /** Path of its picture, for packs with pictures. */
  readonly picture?: string;
  /** For heaps: their picture, which item it is and how many. */
  readonly heap?: readonly [picture: string, item: number, count: number];
  readonly awards: Awards;
  /** How much of it is gold, which bonus cards add to; only for goods that are no row of `CfgPreferential`. */
  readonly gold?: number;
  /** What else it does. */
  readonly note?: string;
  /** What it cost before, or how much a heap would be without its bonus. */
  readonly was?: string | undefined;
  /** Praise on a ribbon, and in a few letters on a seal. */
  readonly tag?: string | undefined;
  readonly seal?: string | undefined;
  /** Praise on a tag that swings, and its colour: for cards. */
  readonly sign?: readonly [color: number, text: string] | undefined;
  /** How often it was bought, and how often it can be. */
  readonly limit?: readonly [bought: number, allowed: number];
  /** Of its limit it is told how often it can still be bought today. */
  readonly tellsLeft?: boolean;
  /** Why it can't be bought yet. */
  readonly locked?: string | undefined;
}

/** A card or a row of `Packs`. Not every look has room for everything. */
export class PackCard extends RowBase<Pack> {
  readonly title?: Label;
  readonly picture?: Sprite;
  readonly amount?: Label;
  readonly awards?: ItemStrip;
  /** In place of the strip, where they lie about something else. */
  readonly cells: CommProp[] = [];
  readonly note?: Label;
  readonly was?: Label;
  readonly strike?: Node;
  readonly limit?: Label;
  readonly buy!: BuyButton;
  /** These lie on a sign, which is there only with them. */
  readonly tag?: Label;
  readonly seal?: Label;
  readonly locked?: Label;
  /** On it hangs a tag that swings. */
  readonly hook?: Node;
  /** How much larger an award is that comes alone, and two that come without a note. */
  alone = 1;
  pair = 1;
  /** The ribbon lies where the title does. */
  isCovered = false;

  private hung: Pack['sign'];

  show({ goods, title = '', picture, heap, awards, gold = 0, note, was, tag, seal, sign, limit, tellsLeft, locked }: Pack): void {
    if (picture && this.picture) setSpriteFrame(this.picture, picture);
    write(this.title, this.isCovered && tag ? '' : title);
    write(this.note, note);
    write(this.was, was);
    if (this.was && this.strike) this.strike.width = this.was.node.width + 8;
    const left = limit ? limit[1] - limit[0] : 1;
    const items = left > 0 ? summed(insteadOfOwned(awards)) : awardItems(awards);
    this.awards?.fill(items);
    this.cells.forEach((cell, i) => {
      const item = items[i];
      cell.node.active = item !== undefined;
      if (item) cell.setData({ id: item.ID ?? ItemId.Gold, num: amountOf(item) }, true);
    });
    this.awards?.node.setScale(items.length === 1 ? this.alone : items.length === 2 && !note ? this.pair : 1);
    write(this.limit, limit && (tellsLeft ? i18nMgr._getLabel('game_186', [left]) : `${i18nMgr._getLabel('game_203')} ${limit.join('/')}`));
    this.buy.goods = goods;
    this.buy.setLeft(left);
    this.buy.node.active = locked === undefined;
    if (gold > 0) this.buy.showBonus(gold);
    if (heap) this.showHeap(heap);
    if (this.hook) this.hang(this.hook, sign);
    for (const [words, text] of [
      [this.tag, tag],
      [this.seal, seal],
      [this.locked, locked],
    ] as const) {
      if (!words) continue;
      if (words.node.parent) words.node.parent.active = text !== undefined;
      say(words, text ?? '');
    }
  }

  private hang(hook: Node, sign: Pack['sign']): void {
    if (sign?.join() === this.hung?.join()) return;
    this.hung = sign;
    hook.destroyAllChildren();
    // Another pack may have taken the card before the tag is there.
    getRechargePricetag(sign ?? null, null, (tag) => (this.hung === sign ? hook.addChild(tag) : tag.destroy()));
  }

  private showHeap([picture, item, count]: NonNullable<Pack['heap']>): void {
    if (this.picture) setSpriteFrame(this.picture, picture);
    if (this.amount) this.amount.string = fullNumber(count);
    if (item === ItemId.Gold) this.buy.showBonus(count);
  }
}

function write(label: Label | undefined, text = ''): void {
  if (!label) return;
  label.node.active = text !== '';
  say(label, text);
}
