/*
 * Plays the burst of a chest and then a count of the gold, one step after the other. init() has to
 * come before the window has entered, because it stores the crit that the animation needs; without
 * one, onEnterComplete() does nothing. The steps are chained by awaiting them, and the window
 * closes itself before the prizes are listed.
 */
import type { Roll } from '#common/forms/Roll';
import { done } from '#common/forms/reveal';
import { awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { scaleTo } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';

type Crit = ResponseOf<'CriticalGiftScoreResp'>;

/** Seconds for each step in which the multiple counts up. */
const step = 0.2;

/** Shows how the chest of a crit pack bursts and its gold is multiplied step by step. The player has got the gold already. */
export class Win2CoinCritEffect extends WinBase {
  readonly chest!: Skeleton;
  readonly counter!: Node;
  readonly multiple!: Label;
  readonly score!: Roll;

  private crit: Crit | null = null;

  init(crit: Crit): void {
    this.crit = crit;
    const place = FuncCfg.getPaymentCfg(OfferFamily.Crits).findIndex(({ id }) => id === crit.GoodsId);
    // Skins are numbered from 1, and goods that are not found get the first skin.
    this.chest.setSkin(`${Math.max(0, place) + 1}`);
  }

  override async onEnterComplete(): Promise<void> {
    const { crit, chest } = this;
    if (!crit) return;
    AudioManager.sound('effect/act_open_box');
    await new Promise<void>((opened) => {
      // The handler is set before the animation starts, so its event can't be missed. Later events
      // change nothing, as a promise resolves only once.
      chest.onEvent = () => opened();
      chest.setAnimation(0, 'opens');
    });
    const { Multiple = 1, Score = 0, AddScore1 = 0, AddScore2 = 0, Award } = crit;
    this.counter.active = true;
    this.score.node.active = true;
    // Each step shows an equal share more: with a score of 5,460,000 and a multiple of 4, the
    // label rolls to 1,365,000, 2,730,000, 4,095,000 and 5,460,000. The last step always lands on
    // the exact score.
    for (let times = 1; times <= Multiple; times++) {
      this.multiple.string = `x${times}`;
      if (times > 1) {
        this.counter.setScale(2.4, 2.4);
        // Not awaited, so the counter shrinks back while the score rolls for the same 0.2 seconds.
        void done(this.counter, scaleTo(step, 1));
      }
      AudioManager.sound(AudioManager.GAME_SFX.jinbiget);
      await this.score.roll(Math.round((Score * times) / Multiple), step);
    }
    await this.wait(1);
    // Amounts of 0 are dropped, so that no empty gold entries are listed.
    const coins = [Score, AddScore1, AddScore2].filter((one) => one > 0).map((Counts) => ({ ID: ItemId.Gold, Counts }));
    this.close();
    Mgr.showWin3AlertDrop([...coins, ...awardItems(Award)], null, false);
  }
}
