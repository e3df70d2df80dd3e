import type { Kind, OddsTable, Players } from './tables';

/** What the sea remembers about a player. It is kept with the account and never sent. */
export interface Luck {
  /** How many coins the player should have won by now, minus what was really won. */
  owed: number;
  /** What the player is still to win on top, in bullets. */
  gift: number;
  /** How many of the promises to newcomers have been kept for this player. */
  kept: number;
}

/** Decides every catch. Fish don't remember hits, so a player has no advantage from what others have shot at a fish. */
export class Odds {
  private readonly prizes = new WeakMap<Kind['worth'], Prize>();

  constructor(
    private readonly table: OddsTable,
    private readonly promises: Players['promises'],
    private readonly random: () => number,
  ) {}

  /**
   * Decides what a bullet that has hit a fish wins: 0 if the fish lives on, otherwise how many times its price. `seconds` is how long the
   * player has played, for the promises to newcomers.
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

  /**
   * To be called for bullets that found their fish gone, or whose player has left. They aren't lost: the sea owes the player what they
   * would have won.
   */
  miss(price: number, luck: Luck): void {
    luck.owed += price * this.table.payback;
  }

  /** Draws from that range, for things that win every time. */
  draw(worth: Kind['worth']): number {
    return this.prizeOf(worth).draw(this.random());
  }

  /** What a catch of this kind pays on average. */
  mean(kind: Kind): number {
    return this.prizeOf(kind.worth).mean;
  }

  /** Whether the fish must be caught to keep a promise to a newcomer. After half of the promised time the next fish that fits is caught. */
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

/** Draws what a catch is worth. Small values are common, and the greatest are rare. */
class Prize {
  readonly mean: number;
  /** For each worth, the chance of drawing this one or a smaller one. */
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
