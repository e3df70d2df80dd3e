import { WinnerRow } from '#common/forms/WinnerRow';
import type { ChestWinner } from './Activity3061';
import type { ChestPrize } from './ChestPrize';

/** A player who has won a prize from the dragon's chest. */
export class ChestWinnerRow extends WinnerRow<ChestWinner> {
  readonly prize!: ChestPrize;

  show(winner: ChestWinner, index: number): void {
    const { RecordTime = 0, prize } = winner;
    this.showWinner(winner, RecordTime, index);
    this.prize.node.active = prize !== undefined;
    if (prize) this.prize.show(prize);
  }
}
