/*
 * Keeps a list of timed rewards up to date while the window is open. A check each second shows the
 * time left and refills the list when a reward falls due, and the server's answer about claimed
 * rewards refills it as well. The state of a card combines both sources: `taken` from the server
 * and isDue from the local count. A claim sends the card's place as its id.
 */
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { OnlineRewards } from '#data/OnlineRewards';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Label } from '#engine/text/Label';
import { fmtSecToMMSS } from '#GameUtils/durations';
import { i18nMgr } from '#i18n/i18nMgr';
import { outcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import type { OnlineReward } from './OnlineRewardCard';

/** Pays gold for the time that the player has spent in rooms today. `OnlineRewards` counts it. */
export class Win2OnlineReward extends WinBase {
  readonly timeLabel!: Label;
  readonly curTxt!: Label;
  readonly nextTxt!: Label;
  readonly list!: Rows<OnlineReward>;

  private taken: readonly number[] = [];
  /** Seconds until the next reward, at the last check. */
  private left = Number.POSITIVE_INFINITY;

  override onLoad(): void {
    GameSceneData.setAutoUnlockCannon(false);
    this.asks('UprewardState', ({ AwardID }) => {
      this.taken = AwardID;
      this.showBonus();
      this.fill();
    });
    // Null stands for an answer without gold, and the listener below then tells the player why.
    this.earns('Getreward', ({ AwardScore = 0 }) => (AwardScore > 0 ? [ItemId.Gold, AwardScore] : null));
    this.hears('Getreward', (answer) => {
      if (!answer.AwardScore) Mgr.alertTxt(outcomeOf('Getreward', answer) === 'taken' ? 'tip_239' : 'tip_853');
    });
    // The first check runs at once, so the label needn't wait a second for its text.
    this.tick();
    this.schedule(() => this.tick(), 1);
  }

  onClaim({ place }: OnlineReward): void {
    this.sends('Getreward', { AwardID: place });
  }

  /**
   * The time left normally shrinks. If it was 10 and is now 290, a reward fell due in between and
   * the count runs towards the next one. The old value is therefore replaced after the comparison,
   * not before.
   */
  private tick(): void {
    const left = OnlineRewards.untilNext();
    this.timeLabel.string = fmtSecToMMSS(left);
    // A reward has become due, now or while the page was asleep.
    if (left === 0 || left > this.left) this.fill();
    this.left = left;
  }

  /**
   * The gold includes the bonus and is rounded down: 333 with a bonus of 15 gives 382.95, so 382.
   * The table holds seconds and the card shows minutes, so 300 becomes 5.
   */
  private fill(): void {
    const { add } = OnlineRewards.bonus();
    // A claimed reward may still count as due, so `taken` is asked first.
    const stateOf = (place: number) => (this.taken.includes(place) ? 'done' : OnlineRewards.isDue(place) ? 'claim' : 'wait');
    this.list.fill(
      ConfigTables.find('CfgOnlinereward').map(({ num, time }, place) => ({
        place,
        minutes: time / 60,
        gold: Math.floor((num * (100 + add)) / 100),
        state: stateOf(place),
      })),
    );
  }

  private showBonus(): void {
    const { add, next } = OnlineRewards.bonus();
    // Looks up each part as a label, and trims it so that spaces at its ends don't add to the one
    // that joins the parts.
    const say = (...parts: (string | number)[]) => parts.map((part) => i18nMgr._getLabel(`${part}`).trim()).join(' ');
    this.curTxt.string = say('tip_854', PlayerRecord.Cannon(), 'tip_855', `+${add}%`);
    this.nextTxt.string = next ? say(next.multiple, 'tip_856', `+${next.rewardadd}%`) : say('tip_857');
  }
}
