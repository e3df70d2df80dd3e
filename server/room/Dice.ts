import { pick } from '#rules/pick';
/** Draws by chance. */
export class Dice {
  constructor(
    /** At least 0, below 1. */
    readonly random: () => number,
  ) {}

  between([least, most]: readonly [number, number]): number {
    return least + this.random() * (most - least);
  }

  /** Undefined only when there are none. */
  pick<Item>(items: readonly Item[]): Item | undefined {
    return pick(items, this.random());
  }

  /** One of weight 2 comes twice as often as one of weight 1. */
  weigh<Item>(items: readonly Item[], weight: (item: Item) => number): Item | undefined {
    let left = this.random() * items.reduce((sum, item) => sum + weight(item), 0);
    return items.find((item) => {
      left -= weight(item);
      return left < 0;
    });
  }
}
