import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { BagData } from '#data/BagData';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** Something that the season's store has. */
export interface SeasonGood {
  readonly id: number;
  readonly award: readonly number[];
  readonly price: number;
  /** How often it can still be had this season. */
  readonly left: number;
  /** The level that opens it; 0 once the player has reached that. */
  readonly level: number;
}

/** Goods in the season's store. */
export class SJExchangeItemInfo extends RowBase<SeasonGood> {
  readonly iconPare!: ItemStrip;
  readonly numLimit!: Label;
  readonly face!: Faces;
  readonly price!: Label;
  readonly lvLimit!: Label;

  show({ award, price, left, level }: SeasonGood): void {
    this.iconPare.fill(award);
    this.numLimit.string = `${i18nMgr._getLabel('game_65')}: ${left}`;
    this.face.shown = BagData.hasLook(award[0] ?? 0) ? 'owned' : left <= 0 ? 'gone' : level > 0 ? 'locked' : 'sells';
    this.price.string = fullNumber(price);
    say(this.lvLimit, 'game_1301', level);
  }
}
