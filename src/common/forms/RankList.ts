import type { TextKey } from '#cache/names';
import { Component } from '#engine/Component';
import { type Awards, awardItems } from '../items/awardItems';
import type { RankRow } from './RankRow';
import type { Rows } from './Rows';

/** A player in a ranking. */
export interface Ranked {
  readonly id?: number;
  /** The player's place, or 0 for one who has none. */
  readonly place: number;
  /** Replaces the place's number where several places win the same prize, for example "6-10". */
  readonly band?: string;
  /** Empty if nobody has taken this place yet. */
  readonly name: string;
  /** The text in place of the name if nobody has taken this place yet. */
  readonly free?: TextKey;
  /** The player's picture, or null if the server doesn't tell it. */
  readonly face: number | null;
  /** The player's VIP level, for a badge below their picture. */
  readonly vip?: number;
  /** A text is shown as it is. */
  readonly score: number | string;
  readonly awards?: Awards;
  /** The text in place of the awards if there are none. */
  readonly lack?: TextKey | undefined;
  /** Whether this is the player who looks at the list. Their own name isn't masked. */
  readonly own?: boolean;
  /** Whether the whole ranking has no awards, so that rows need no room for them. */
  readonly isBare?: boolean;
}

/** The best players, and below them the player who looks at the list. */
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
