import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { hideNickStr } from '../../GameUtils/func/texts';
import type { Awards } from '../awardItems';
import type { ComHeadItem } from '../ComHeadItem';
import { changleBigNum } from '../utilFunc/numbers';
import type { ItemStrip } from './ItemStrip';
import { RowBase, type Rows } from './Rows';

/** A player among others. */
export interface Ranked {
  /** 0 for one who has no place. */
  readonly place: number;
  readonly name: string;
  readonly face: number;
  /** A text is shown as it is. */
  readonly score: number | string;
  readonly awards?: Awards;
  /** The player who looks: their name isn't masked. */
  readonly own?: boolean;
}

const unranked = '-';

/** A row of `Ranks`. */
export class RankRow extends RowBase<Ranked> {
  readonly frame!: Faces;
  readonly medal!: Faces;
  readonly head!: ComHeadItem;
  readonly words!: Label;
  readonly score!: Label;
  readonly awards!: ItemStrip;

  show({ place, name, face, score, awards, own = false }: Ranked): void {
    const best = place >= 1 && place <= 3;
    this.frame.shown = own ? 'own' : best ? `rank_${place}` : 'row';
    this.medal.shown = best ? `${place}` : 'other';
    this.medal.string = place > 0 ? `${place}` : unranked;
    this.head.setHead(face);
    this.words.string = own ? name : hideNickStr(name);
    this.score.string = typeof score === 'number' ? changleBigNum(score) : score;
    this.awards.fill(awards);
  }
}

/** The best players, and below them the one who looks. */
export class RankList extends Component {
  readonly list!: Rows<Ranked>;
  readonly own!: RankRow;

  fill(players: readonly Ranked[], own: Ranked | null = null): void {
    this.list.fill(players);
    this.own.node.active = own !== null;
    if (own) this.own.show({ ...own, own: true });
  }
}
