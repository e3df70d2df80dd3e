/*
 * Fills one row in the list of the Rock Star pool's winners; the base class shows the player, the
 * time and the rank, and this one adds the share and the gold.
 */
import { WinnerRow } from '#common/forms/WinnerRow';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

/**
 * The type of a single entry, taken from the server's message so that both stay in step.
 */
export type StarWinner = ResponseOf<'GhostKingBossRankGameResp'>['RankInfo'][number];

/** A player who has won a share of the Rock Star's pool. */
export class Win1HumanSkeleonItem extends WinnerRow<StarWinner> {
  readonly share!: Label;
  readonly gold!: Label;

  show(winner: StarWinner, index: number): void {
    this.showWinner(winner, winner.RecordTime ?? 0, index);
    say(this.share, 'pig_share', winner.ReturnMul ?? 0);
    this.gold.string = fullNumber(winner.Score ?? 0);
  }
}
