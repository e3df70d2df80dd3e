import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';

/** A side that gold can be laid on: how much lies there, and how much of it is the player's. */
export class BetCard extends Component {
  /** Stands out when the player has laid something: "own" and "card". */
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
