import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '../../GameUtils/func/numbers';
import { hideNickStr } from '../../GameUtils/func/texts';
import type { ComHeadItem } from '../items/ComHeadItem';
import { setVipBadge } from '../utils/loading';
import type { ItemStrip } from './ItemStrip';
import type { Ranked } from './RankList';
import { RowBase } from './Rows';

const unranked = '-';

/** A row of `Ranks`. */
export class RankRow extends RowBase<Ranked> {
  readonly frame!: Faces;
  readonly medal!: Faces;
  readonly head!: ComHeadItem;
  readonly badge!: Sprite;
  readonly words!: Label;
  readonly score!: Label;
  readonly awards!: ItemStrip;

  show({ place, name, face, vip, score, awards, own = false }: Ranked): void {
    const best = place >= 1 && place <= 3;
    this.frame.shown = own ? 'own' : best ? `rank_${place}` : 'row';
    this.medal.shown = best ? `${place}` : 'other';
    this.medal.string = place > 0 ? `${place}` : unranked;
    this.head.setHead(face);
    this.badge.node.active = vip !== undefined;
    if (vip !== undefined) setVipBadge(this.badge, vip);
    this.words.string = own ? name : hideNickStr(name);
    this.score.string = typeof score === 'number' ? fullNumber(score) : score;
    this.awards.fill(awards);
  }
}
