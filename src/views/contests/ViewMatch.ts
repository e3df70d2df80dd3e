import type { Countdown } from '#common/counters/Countdown';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import type { Label } from '#engine/text/Label';
import { contestStarts } from '#GameUtils/dates';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import { kingLength, kingStarts, matchLength, matchStarts } from '#rules/contests';
import { prizeHere } from './prizeHere';

/** The lowest cannon's multiple with which players may enter a sea of the fishing kings. */
const kingsCannon = 1000;
const kingsSea = 3;

/** Lists the contests, shows when they begin, and leads to them. */
export class ViewMatch extends WinBase {
  readonly matchTime!: Countdown;
  readonly kingTime!: Countdown;
  /** The first prize of each room. The room with the lowest level has no matches. */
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

  /** Counts down to the next contest, or to the end of the one that is running. */
  private tell(clock: Countdown, starts: (now: number) => number[], length: number): void {
    const now = GlobalTimer.getServerTimeM();
    const all = contestStarts(starts);
    const running = all.find((start) => start <= now && now < start + length);
    clock.text = running === undefined ? 'contest_in' : 'contest_left';
    clock.count(running === undefined ? (all.find((start) => start > now) ?? now) : running + length, () =>
      this.tell(clock, starts, length),
    );
  }
}
