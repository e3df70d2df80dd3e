import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '../../i18n/i18nMgr';
import type { Awards } from '../awardItems';
import type { CommProp } from '../CommProp';
import type { ItemStrip } from './ItemStrip';
import { RowBase } from './Rows';

/** So much of this for that. */
export interface Offer {
  readonly cost: readonly [id: number, count: number];
  /** How many of it the player has. */
  readonly have: number;
  readonly awards: Awards;
  /** What it may bring besides. */
  readonly chance?: Awards;
  /** How often it was done, and how often it can be. */
  readonly limit?: readonly [done: number, allowed: number];
}

const [enough, short] = [0xa8ffb0, 0xff9a8a];

/** A row of `Barter`. */
export class BarterOffer extends RowBase<Offer> {
  readonly cost!: CommProp;
  readonly count!: Label;
  readonly awards!: ItemStrip;
  readonly chance!: ItemStrip;
  readonly maybe!: Node;
  readonly limit!: Label;
  readonly button!: Button;

  show({ cost: [id, count], have, awards, chance, limit }: Offer): void {
    this.cost.setData({ id }, true);
    this.count.string = `${have}/${count}`;
    this.count.node.color = have < count ? short : enough;
    this.awards.fill(awards);
    this.maybe.active = chance !== undefined;
    this.chance.fill(chance);
    this.limit.string = limit ? `${i18nMgr._getLabel('game_203')} ${limit.join('/')}` : '';
    this.button.interactable = !limit || limit[0] < limit[1];
  }
}
