import type { TextKey } from '#cache/names';
import { BagData } from '#data/BagData';
import type { Button } from '#engine/controls/Button';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { type Awards, awardItems } from '../items/awardItems';
import type { CommProp } from '../items/CommProp';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

type Cost = readonly [id: number, count: number];

/** An exchange: a number of things that the player has for something else. */
export interface Offer {
  /** The thing to give, or several that are given together. */
  readonly cost: Cost | readonly Cost[];
  /** How many of each the player has. */
  readonly have: number | readonly number[];
  readonly awards: Awards;
  /** Awards that the exchange may bring in addition. */
  readonly chance?: Awards;
  /** How often the player has done it, and how often they may. */
  readonly limit?: readonly [done: number, allowed: number];
  /** The key of the text before these two numbers, if it isn't "Limited". */
  readonly limited?: TextKey;
  /** Whether the button still works after the last exchange, because the page then says that no more are allowed. */
  readonly isTold?: boolean;
  /** The offer's name. It is shown only if there is no limit. */
  readonly title?: string;
  /** The key of the text on a long row's button, if it isn't the list's own. */
  readonly verb?: string;
  /** Whether the exchange is impossible now, for example because the player has too little. The button is then disabled. */
  readonly isClosed?: boolean;
}

const [enough, lacking] = [0xa8ffb0, 0xff9a8a];

/** A row or a card of `Barter`. */
export class BarterOffer extends RowBase<Offer> {
  /** Each thing to give, with its picture and its number. */
  readonly things!: Node[];
  readonly costs!: CommProp[];
  readonly counts!: Label[];
  readonly awards!: ItemStrip;
  /** Cards and short rows have no room for these two. */
  readonly chance?: ItemStrip;
  readonly maybe?: Node;
  /** Short rows have a bar instead. */
  readonly limit?: Label;
  readonly bar?: ProgressBar;
  readonly button!: Button;
  readonly words?: Label;
  /** Whether to show only the price, and not how many the player has. */
  priced = false;

  show({ cost, have, awards, chance, limit, limited = 'game_203', isTold = false, title = '', verb, isClosed = false }: Offer): void {
    const costs = isOne(cost) ? [cost] : cost;
    const owned = [have].flat();
    this.things.forEach((thing, i) => {
      const [id, count] = costs[i] ?? [];
      thing.active = id !== undefined;
      if (id === undefined || count === undefined) return;
      const has = owned[i] ?? 0;
      // On a card, the things lie on its button, so a tap must not explain them.
      this.costs[i]?.setData({ id }, !this.priced);
      const label = this.counts[i];
      if (!label) return;
      label.string = this.priced ? `${count}` : this.bar ? `${shortNumber(has)}/${shortNumber(count)}` : `${has}/${count}`;
      if (this.bar) this.bar.progress = Math.min(1, has / count);
      label.node.color = has < count ? lacking : this.priced ? 0xffffff : enough;
    });
    this.awards.fill(awards);
    if (this.maybe) this.maybe.active = chance !== undefined;
    this.chance?.fill(chance);
    const isOwned = awardItems(awards).some(({ ID = 0 }) => BagData.hasLook(ID));
    const allowed = limit ? `${i18nMgr._getLabel(limited)} ${limit.join('/')}` : title;
    if (this.limit) this.limit.string = isOwned ? i18nMgr._getLabel('tip_383') : allowed;
    this.button.interactable = !isClosed && !isOwned && (!limit || isTold || limit[0] < limit[1]);
    if (this.words && verb) say(this.words, verb);
  }
}

const isOne = (cost: Offer['cost']): cost is Cost => typeof cost[0] === 'number';
