import type { Countdown } from '#common/counters/Countdown';
import type { Roll } from '#common/forms/Roll';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import type { Faces } from '#GamePrefab/Faces';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Draw } from '#rules/luckyMoney';
import { goldOf } from './goldOf';

/**
 * The window of lucky money: a sum that can be claimed several times a day. Several sums bring a free throw of the dice, several days a
 * turn of the wheel.
 */
export class LuckyMoneyMain extends WinBase {
  /** The highest prizes of the daily sum, the dice and the wheel. */
  readonly most: readonly Roll[] = [];
  /** The buttons of these three: "claim" or "wait". The daily sum can also be "over" until tomorrow. */
  readonly ways: readonly Faces[] = [];
  readonly next!: Countdown;
  /** The marks for the sums that lead to the dice, and for the days that lead to the wheel. */
  readonly times: readonly Faces[] = [];
  readonly days: readonly Faces[] = [];

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_LUCKY_MONEY_INFO, this.show);
    this.earns('GoodLuckGoldAwardReq', goldOf);
    LuckyMoneyManager.instance.init();
    this.show();
  }

  override onEnterComplete(): void {
    this.most[2]?.roll(LuckyMoneyManager.instance.getMaxAwardByType(Draw.wheel));
  }

  onDaily(): void {
    this.sends('GoodLuckGoldAwardReq', { Type: Draw.daily });
  }

  onDice(): void {
    Mgr.showWin1('Win1LuckyMoneyDice');
  }

  onWheel(): void {
    Mgr.showWin1('Win1LuckyMoneyTurn');
  }

  private show(): void {
    const lucky = LuckyMoneyManager.instance;
    [Draw.daily, Draw.dice].forEach((draw, i) => {
      if (this.most[i]) this.most[i].value = lucky.getMaxAwardByType(draw);
    });
    const waits = lucky.getLuckyMoneyGetNum() > 0 ? 'wait' : 'over';
    this.ways.forEach((way, i) => {
      way.shown = lucky.checkCanGetByType(i + 1) ? 'claim' : i === 0 ? waits : 'wait';
    });
    this.next.count(GlobalTimer.getServerTimeM() + lucky.getLimitValueByType(1));
    [this.times, this.days].forEach((steps, i) => {
      steps.forEach((step, n) => {
        step.shown = n < lucky.getLimitValueByType(i + 2) ? 'reached' : 'ahead';
      });
    });
  }
}
