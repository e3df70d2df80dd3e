import type { Winnings } from '#data/room/DeadFish';
import type { Chair } from '#data/room/state';
import { clock } from '#engine/time/Clock';

/** Seconds after which a win is paid even if its show hasn't ended, because something must have gone wrong. */
const patience = 90;

interface Debt extends Winnings {
  readonly diamonds: number;
  /** The time at which the win is paid at the latest. */
  readonly due: number;
}

/**
 * Keeps the money of every catch from the server's answer until it is paid. Each catch is paid exactly once: when its show has ended, when
 * that takes too long, when the player leaves, or when the scene ends.
 */
export class Ledger {
  private readonly debts = new Set<Debt>();

  /** `book` adds money to a chair's balance. */
  constructor(private readonly book: (chair: number, score: number, diamonds: number) => void) {}

  /** Notes what a chair has won, as the server says. The code that shows the win must call `pay` at the end. */
  owe(chair: number, score: number, diamonds = 0): Winnings {
    const pay = () => this.pay(debt);
    const debt: Debt = { chair, score, diamonds, due: clock.now() + patience * 1000, pay };
    if (score || diamonds) this.debts.add(debt);
    return debt;
  }

  /** The gold that a chair has won but that isn't paid yet, because it is still being shown. */
  owedTo(chair: Chair): number {
    let sum = 0;
    for (const debt of this.debts) if (debt.chair === chair) sum += debt.score;
    return sum;
  }

  /** Pays everything that is owed to a chair, or to all chairs. */
  payAll(chair?: number): void {
    for (const debt of this.debts) if (chair === undefined || debt.chair === chair) this.pay(debt);
  }

  /** Pays everything that has waited too long. Must be called regularly. */
  payOverdue(): void {
    const now = clock.now();
    for (const debt of this.debts) if (debt.due <= now) this.pay(debt);
  }

  /** Forgets what is owed to a chair, or to all chairs. Must be called when the server has sent the balance, which already includes it. */
  settle(chair?: number): void {
    for (const debt of this.debts) if (chair === undefined || debt.chair === chair) this.debts.delete(debt);
  }

  private pay(debt: Debt): void {
    if (this.debts.delete(debt)) this.book(debt.chair, debt.score, debt.diamonds);
  }
}
