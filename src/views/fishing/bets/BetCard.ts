import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';

/** A side on which players can bet. It shows the sum of all bets on it, and the player's own. */
export class BetCard extends Component {
  /** Shows "own" if the player has bet on this side, otherwise "card". */
  readonly look?: Faces;
  readonly allcoinText!: Label;
  readonly mycoinText!: Label;

  private all = 0;
  own = 0;

  set(all: number, own: number): void {
    this.all = all;
    this.own = own;
    this.allcoinText.string = shortNumber(all);
    this.mycoinText.string = own > 0 ? `${i18nMgr._getLabel('game_876')} ${shortNumber(own)}` : '';
    if (this.look) this.look.shown = own > 0 ? 'own' : 'card';
  }

  add(coins: number, isOwn: boolean): void {
    this.set(this.all + coins, this.own + (isOwn ? coins : 0));
  }
}
