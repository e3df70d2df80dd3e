import { shotInterval } from '#rules/room/cadence';
import type { FishRecord } from '../fish/Fish';
import { degreesTo } from '../shots/aim';
import type { Start } from './Game';
import { Hunt } from './Hunt';

/** How many shots it has: enough for seven seconds without a pause. */
const CHARGES = 45;

/**
 * The laser burns what its beam touches, until it is empty. Each shot can win an equal share of the pot, and whatever earlier shots have
 * left.
 */
export class Laser extends Hunt {
  protected readonly lasts = 30;
  protected override readonly pace = 1000 * shotInterval(0);
  private readonly pot = this.left;
  private charges = CHARGES;

  burn(fish: readonly number[], Angle = 0): void {
    const touched = fish.slice(0, this.charges);
    this.charges--;
    const later = (this.pot * this.charges) / CHARGES;
    const caught = this.catch(touched, this.left - later);
    this.tell(this.charges === 0 || this.left === 0, caught, Angle);
  }

  override finish(): void {
    this.tell(true, []);
  }

  protected get terms(): Start {
    return { GameCounts: this.charges };
  }

  protected aim(place: { x: number; y: number }, fish: number[]): void {
    this.burn(fish, degreesTo(this.seat.chair, place));
  }

  /**
   * Tells the table about a shot. The balance doesn't include the fish of this shot yet, because clients add their worth when they show it.
   * The last shot also pays the rest of the pot.
   */
  private tell(isLast: boolean, DeadInfo: FishRecord[], Angle?: number): void {
    const { table, seat } = this;
    if (isLast) {
      seat.purse.earn(this.left);
      this.won += this.left;
    }
    const { id: UserID, profile } = seat.account;
    const { Lottery, Diamond } = profile;
    const GameCounts = isLast ? 0 : this.charges;
    const answer = { ChairID: seat.chair, UserID, Angle, Score: seat.purse.amount, Lottery, Diamond, GameCounts, Cannon: this.price };
    this.debt.change(this.left);
    seat.purse.earn(DeadInfo.reduce((sum, { Score }) => sum + (Score ?? 0), 0));
    table.tell('ThunderCrashReq', { ...answer, DeadInfo });
    if (isLast) this.end();
  }
}
