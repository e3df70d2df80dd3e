/** The most that a seat has in flight; clients stop at 60. */
const MOST = 100;

/** The paid bullets of one seat, until they hit. */
export class Bullets {
  /** What each cost, the oldest first. */
  private readonly prices = new Map<number, number>();

  /** Answers what a bullet cost whose report never came: an old one of that id, or the oldest when too many fly. */
  fire(id: number, price: number): number | undefined {
    const [oldest] = this.prices.keys();
    const lost = this.land(id) ?? (this.prices.size >= MOST ? this.land(oldest) : undefined);
    this.prices.set(id, price);
    return lost;
  }

  /** Ends a bullet's flight. Answers what it cost, and nothing when there was no such bullet. */
  land(id = 0): number | undefined {
    const price = this.prices.get(id);
    this.prices.delete(id);
    return price;
  }

  /** Ends all flights. Answers what those bullets cost together. */
  clear(): number {
    const sum = [...this.prices.values()].reduce((all, price) => all + price, 0);
    this.prices.clear();
    return sum;
  }
}
