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

/** Goods for money. Its texts are keys, or are shown as they are. */
export interface Pack {
  /** A row of `CfgQuickRecharge`, which tells the price. */
  readonly goods: number;
  /** The price in yuan, for goods that only money buys. The tables may have no price for them. */
  readonly yuan?: number;
  readonly title?: string;
  /** The path of the goods' picture, for packs with pictures. */
  readonly picture?: string;
  /** For a heap of one item: its picture, the item and how many. */
  readonly heap?: readonly [picture: string, item: number, count: number];
  readonly awards: Awards;
  /** How much gold the goods contain. A bonus card adds to it. Only needed for goods that are no row of `CfgPreferential`. */
  readonly gold?: number;
  /** A text about further benefits. */
  readonly note?: string;
  /** The earlier price, or the size of a heap without its bonus. It is shown crossed out. */
  readonly was?: string | undefined;
  /** Advertising on a ribbon, and in a few letters on a seal. */
  readonly tag?: string | undefined;
  readonly seal?: string | undefined;
  /** Advertising on a tag that swings, and the tag's colour. Only cards have it. */
  readonly sign?: readonly [color: number, text: string] | undefined;
  /** How often the player has bought it, and how often they may. */
  readonly limit?: readonly [bought: number, allowed: number];
  /** Whether to show the limit as the number that can still be bought today. */
  readonly tellsLeft?: boolean;
  /** Why it can't be bought yet. It replaces the button, also if it is empty. */
  readonly locked?: string | undefined;
  /** The purpose of the purchase, for goods that serve several purposes. */
  readonly purpose?: number;
}

/** A card or a row of `Packs`. Not every design has room for everything. */
export class PackCard extends RowBase<Pack> {
  readonly title?: Label;
  readonly picture?: Sprite;
  readonly amount?: Label;
  readonly awards?: ItemStrip;
  /** Replace the strip of awards where the awards lie around something else. */
  readonly cells: CommProp[] = [];
  readonly note?: Label;
  readonly was?: Label;
  readonly strike?: Node;
  readonly limit?: Label;
  readonly buy!: BuyButton;
  /** Each of these three lies on a sign, which is hidden when there is no text. */
  readonly tag?: Label;
  readonly seal?: Label;
  readonly locked?: Label;
  /** The node from which the swinging tag hangs. */
  readonly hook?: Node;
  /** The scale of a single award, and of two awards without a note. */
  alone = 1;
  pair = 1;
  /** Whether the ribbon covers the title. */
  isCovered = false;

  private hung: Pack['sign'];

  show({
    goods,
    yuan,
    title = '',
    picture,
    heap,
    awards,
    gold = 0,
    note,
    was,
    tag,
    seal,
    sign,
    limit,
    tellsLeft,
    locked,
    purpose,
  }: Pack): void {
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
    Object.assign(this.buy, { yuan, goods, purpose });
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
      if (words.node.parent) words.node.parent.active = Boolean(text);
      say(words, text ?? '');
    }
  }

  private hang(hook: Node, sign: Pack['sign']): void {
    if (sign?.join() === this.hung?.join()) return;
    this.hung = sign;
    hook.destroyAllChildren();
    // The tag loads in the background. Meanwhile the card may have been given another pack.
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
