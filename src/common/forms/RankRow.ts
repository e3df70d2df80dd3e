import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { awardItems } from '../items/awardItems';
import type { ComHeadItem } from '../items/ComHeadItem';
import { setVipBadge } from '../res/loading';
import type { ItemStrip } from './ItemStrip';
import type { Ranked } from './RankList';
import { RowBase } from './Rows';

/** How far the words move to the left if there is no picture before them. */
const headWidth = 72;
/** How far below the picture's middle the badge lies. */
const badgeBelow = -23;
/** The distance between the words and the score. */
const gap = 10;
/** If there is less room than this, name and score stand one above the other. */
const least = 200;
/** How high the name may be beside the score, and above it. */
const [beside, above] = [56, 28];
/** The width of one award in a row. */
export const awardWidth = 64;

/** A row of `Ranks`. */
export class RankRow extends RowBase<Ranked> {
  readonly frame!: Faces;
  readonly medal!: Faces;
  readonly head!: ComHeadItem;
  readonly badge!: Sprite;
  readonly words!: Label;
  readonly score!: Label;
  readonly awards!: ItemStrip;
  readonly lack!: Label;
  /** Where the words begin. */
  left = 0;
  /** The right edge of the awards, and for how many of them there is room. Further awards take their room from the words. */
  edge = 0;
  places = 1;

  show({ place, band, name, free = 'ui_free_place', face, vip, score, awards, lack, own = false, isBare = false }: Ranked): void {
    const best = place >= 1 && place <= 3;
    this.frame.shown = own ? 'own' : best ? `rank_${place}` : 'row';
    this.medal.shown = best ? `${place}` : 'other';
    this.medal.string = band ?? (place > 0 ? `${place}` : i18nMgr._getLabel('tip_291'));
    const isFree = name === '';
    const hasHead = !isFree && face !== null;
    this.head.node.active = hasHead;
    if (hasHead) this.head.setHead(face);
    const strip = Math.max(isBare ? 0 : this.places, awardItems(awards).length) * awardWidth;
    this.awards.node.x = this.edge - strip / 2;
    this.score.node.x = this.edge - 10 - strip;
    this.words.node.x = this.left - (isFree ? headWidth : 0);
    this.badge.node.active = vip !== undefined;
    this.badge.node.y = hasHead ? badgeBelow : 0;
    if (vip !== undefined) setVipBadge(this.badge, vip);
    this.words.string = isFree ? i18nMgr._getLabel(free) : own ? name : hideNickStr(name);
    this.score.string = typeof score === 'number' ? fullNumber(score) : score;
    this.share(this.words, this.score);
    this.awards.fill(awards);
    say(this.lack, lack ?? '');
  }

  /**
   * Shares the room between name and score. A long name takes the room that a short score leaves, and vice versa; if both are long, each
   * gets half. If many awards leave too little room for that, they stand one above the other, and each gets the whole width.
   */
  private share(words: Label, score: Label): void {
    const room = score.node.x - words.node.x - gap;
    const isNarrow = room < least;
    const half = Math.max(room / 2, room - words.fullWidth);
    score.node.width = Math.min(score.fullWidth, isNarrow ? room : half);
    words.node.width = isNarrow ? room : room - score.node.width;
    words.node.height = isNarrow ? above : beside;
    words.node.y = isNarrow ? above / 2 : 0;
    score.node.y = -words.node.y;
  }
}
