import type { Countdown } from '#common/counters/Countdown';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import type { Label } from '#engine/text/Label';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import { kingLength, kingStarts, matchLength, matchStarts } from '#rules/contests';
import { prizeHere } from './prizeHere';

/** The first multiple with which fishing kings are let into one of their seas. */
const kingsCannon = 1000;
const kingsSea = 3;

/** What contests there are, when they come, and the way there. */
export class ViewMatch extends WinBase {
  readonly matchTime!: Countdown;
  readonly kingTime!: Countdown;
  /** What the best win, by the room. */
  readonly prizes!: readonly Label[];

  override onLoad(): void {
    for (const [i, label] of this.prizes.entries()) say(label, prizeHere(2 + i).text);
    this.tell(this.matchTime, matchStarts, matchLength);
    this.tell(this.kingTime, kingStarts, kingLength);
  }

  goToMatch(): void {
    if (UserConfigData.needEnterCPL()) Mgr.alertTxt('contest_later');
    else Mgr.quickGame();
  }

  goToKings(): void {
    if (PlayerRecord.Cannon() < kingsCannon) Mgr.alertTxt('fishask_tip');
    else Mgr.enterRoom('by', kingsSea);
  }

  /** Counts to the next one, or to the end of the one that runs. */
  private tell(clock: Countdown, starts: (now: number) => number[], length: number): void {
    const now = GlobalTimer.getServerTimeM();
    const all = starts(GlobalTimer.getServerTimer());
    const running = all.find((start) => start <= now && now < start + length);
    clock.text = running === undefined ? 'contest_in' : 'contest_left';
    clock.count(running === undefined ? (all.find((start) => start > now) ?? now) : running + length, () =>
      this.tell(clock, starts, length),
    );
  }
}
