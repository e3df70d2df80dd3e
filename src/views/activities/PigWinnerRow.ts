import { WinnerRow } from '#common/forms/WinnerRow';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { PigWinner } from './Activity3022';

/** The names of the rooms by their levels. All higher levels have the name of the last room. */
const rooms = { 2: 'game_85', 3: 'game_86' } as const;

/** A player who has won a share of a golden pig's pool. */
export class PigWinnerRow extends WinnerRow<PigWinner> {
  readonly room!: Label;
  readonly share!: Label;
  readonly gold!: Label;

  show(winner: PigWinner, index: number): void {
    const { TimeStamp = 0, Scene = 0, Proportion = 0, Score = 0 } = winner;
    this.showWinner(winner, TimeStamp, index);
    say(this.room, rooms[Scene as keyof typeof rooms] ?? 'game_87');
    say(this.share, 'pig_share', Proportion);
    this.gold.string = fullNumber(Score);
  }
}
