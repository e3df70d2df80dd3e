import { Component } from '#engine/Component';
import type { TextKey } from '../../../.cache/names';
import { type Awards, awardItems } from '../items/awardItems';
import type { RankRow } from './RankRow';
import type { Rows } from './Rows';

/** A player among others. */
export interface Ranked {
  readonly id?: number;
  /** 0 for one who has no place. */
  readonly place: number;
  /** In place of its number: for several places that win the same, as "6-10". */
  readonly band?: string;
  /** Empty for a place that nobody has taken yet. */
  readonly name: string;
  /** What then stands there. */
  readonly free?: TextKey;
  /** Null where nobody tells it. */
  readonly face: number | null;
  /** Their VIP level, for a badge below the head. */
  readonly vip?: number;
  /** A text is shown as it is. */
  readonly score: number | string;
  readonly awards?: Awards;
  /** What stands there without awards. */
  readonly lack?: TextKey | undefined;
  /** The player who looks: their name isn't masked. */
  readonly own?: boolean;
  /** There is nothing to win in the whole ranking. */
  readonly isBare?: boolean;
}

/** The best players, and below them the one who looks. */
export class RankList extends Component {
  readonly list!: Rows<Ranked>;
  readonly own!: RankRow;

  fill(players: readonly Ranked[], own: Ranked | null = null): void {
    const isBare = players.every(({ awards }) => awardItems(awards).length === 0);
    this.list.fill(players.map((player) => ({ ...player, isBare })));
    this.own.node.active = own !== null;
    if (own) this.own.show({ ...own, own: true, isBare });
  }
}
