import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { BagData } from '#data/BagData';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** An item for sale in the season's store. */
export interface SeasonGood {
  readonly id: number;
  readonly award: readonly number[];
  readonly price: number;
  /** How often the player can still buy it in this season. */
  readonly left: number;
  /** The level that unlocks it, or 0 if the player has reached that level. */
  readonly level: number;
}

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
