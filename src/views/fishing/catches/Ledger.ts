import type { Winnings } from '#data/room/DeadFish';
import type { Chair } from '#data/room/state';
import { clock } from '#engine/time/Clock';

/** Seconds after which a show must have gone wrong: its money is paid without it. */
const patience = 90;

interface Debt extends Winnings {
  readonly diamonds: number;
  /** When it is paid at the latest. */
  readonly due: number;
}

/**
 * Owns the money of every catch, from the server's answer to the payment. Whatever becomes of the show that tells of it,
 * each catch is paid once: when the show ends, when it takes too long, when its seat empties, when the scene ends.
 */
export class Ledger {
  private readonly debts = new Set<Debt>();

  /** `book` puts money on a chair's balance. */
  constructor(private readonly book: (chair: number, score: number, diamonds: number) => void) {}

  /** Notes what the server says a chair has won. Whoever shows it calls `pay` at the end. */
  owe(chair: number, score: number, diamonds = 0): Winnings {
    const pay = () => this.pay(debt);
    const debt: Debt = { chair, score, diamonds, due: clock.now() + patience * 1000, pay };
    if (score || diamonds) this.debts.add(debt);
    return debt;
  }

  /** Gold of a chair that isn't paid yet, because its shows are still running. */
  owedTo(chair: Chair): number {
    let sum = 0;
    for (const debt of this.debts) if (debt.chair === chair) sum += debt.score;
    return sum;
  }

  /** Pays what is owed to a chair, or to everyone. */
  payAll(chair?: number): void {
    for (const debt of this.debts) if (chair === undefined || debt.chair === chair) this.pay(debt);
  }

  /** Called now and then: pays what has waited too long. */
  payOverdue(): void {
    const now = clock.now();
    for (const debt of this.debts) if (debt.due <= now) this.pay(debt);
  }

  /** The server has sent the balance of one chair, or of all. Whatever was owed until then is included in it. */
  settle(chair?: number): void {
    for (const debt of this.debts) if (chair === undefined || debt.chair === chair) this.debts.delete(debt);
  }

  private pay(debt: Debt): void {
    if (this.debts.delete(debt)) this.book(debt.chair, debt.score, debt.diamonds);
  }
}
