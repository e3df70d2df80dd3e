import type { Kind, OddsTable, Players } from './tables';

/** What the sea remembers about a player. It is kept with the account and never sent. */
export interface Luck {
  /** What the player should have won by now, less what it was, in coins. */
  owed: number;
  /** Still to be won on top, in bullets. */
  gift: number;
  /** How many of a newcomer's promises were kept. */
  kept: number;
}

/** Decides every catch. A fish has no memory: what one player shot at it is of no use to another. */
export class Odds {
  private readonly prizes = new WeakMap<Kind['worth'], Prize>();

  constructor(
    private readonly table: OddsTable,
    private readonly promises: Players['promises'],
    private readonly random: () => number,
  ) {}

  /**
   * What a bullet wins that has met a fish: 0 while the fish lives on, else how many times its price.
   * `seconds` is how long a newcomer has played.
   */
  hit(kind: Kind, price: number, luck: Luck, seconds = 0): number {
    const { payback, lean, leanFully } = this.table;
    const prize = this.prizeOf(kind.worth);
    const cargo = kind.cargo?.worth ?? 0;
    const gift = Math.min(luck.gift, this.table.gift);
    const fair = payback + gift;
    const leaning = lean * Math.max(-1, Math.min(1, luck.owed / (leanFully * price)));
    luck.gift -= gift;
    luck.owed += price * fair;
    if (this.random() * (prize.mean + cargo) >= fair + leaning && !this.isDue(kind, luck, seconds)) return 0;

    const worth = prize.draw(this.random());
    luck.owed -= price * (worth + cargo);
    while (worth >= (this.promises[luck.kept]?.worth[0] ?? Number.POSITIVE_INFINITY)) luck.kept++;
    return worth;
  }

  /** A bullet that found its fish gone, or whose player left, is not lost: the sea owes what it would have won. */
  miss(price: number, luck: Luck): void {
    luck.owed += price * this.table.payback;
  }

  /** How much of that range something wins that always does. */
  draw(worth: Kind['worth']): number {
    return this.prizeOf(worth).draw(this.random());
  }

  /** The mean of what a catch pays. */
  mean(kind: Kind): number {
    return this.prizeOf(kind.worth).mean;
  }

  /** After half of the time for a newcomer's promise, the next fish that can keep it is caught. */
  private isDue({ worth: [worth] }: Kind, luck: Luck, seconds: number): boolean {
    const promise = this.promises[luck.kept];
    return promise !== undefined && seconds >= promise.within / 2 && worth >= promise.worth[0] && worth <= promise.worth[1];
  }

  private prizeOf(worth: Kind['worth']): Prize {
    let prize = this.prizes.get(worth);
    if (!prize) {
      prize = new Prize(worth, this.table.falls);
      this.prizes.set(worth, prize);
    }
    return prize;
  }
}

/** The worth of a catch: the least is the rule, the most a rare joy. */
class Prize {
  readonly mean: number;
  /** Chance of each worth or a smaller one. */
  private readonly upTo: number[] = [];

  constructor(
    private readonly worth: readonly [number, number],
    falls: number,
  ) {
    const [least, most] = worth;
    let weights = 0;
    let sum = 0;
    for (let value = least; value <= most; value++) {
      weights += value ** -falls;
      sum += value ** (1 - falls);
      this.upTo.push(weights);
    }
    this.mean = sum / weights;
    for (let i = 0; i < this.upTo.length; i++) this.upTo[i] = (this.upTo[i] ?? 0) / weights;
  }

  draw(random: number): number {
    let low = 0;
    let high = this.upTo.length - 1;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (random < (this.upTo[middle] ?? 1)) high = middle;
      else low = middle + 1;
    }
    return this.worth[0] + low;
  }
}
