import { pick } from '#rules/pick';

/** Draws at random. */
export class Dice {
  constructor(
    /** Returns a number that is at least 0 and below 1. */
    readonly random: () => number,
  ) {}

  between([least, most]: readonly [number, number]): number {
    return least + this.random() * (most - least);
  }

  /** Draws one of the items. Undefined only if there are none. */
  pick<Item>(items: readonly Item[]): Item | undefined {
    return pick(items, this.random());
  }

  /** Draws one of the items. An item of weight 2 is drawn twice as often as one of weight 1. */
  weigh<Item>(items: readonly Item[], weight: (item: Item) => number): Item | undefined {
    let left = this.random() * items.reduce((sum, item) => sum + weight(item), 0);
    return items.find((item) => {
      left -= weight(item);
      return left < 0;
    });
  }
}
