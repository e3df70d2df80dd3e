/** The most bullets that one seat can have in flight. Clients stop at 60. */
const MOST = 100;

/** The paid bullets of one seat that haven't hit yet. */
export class Bullets {
  /** The price of each bullet by its id, the oldest first. */
  private readonly prices = new Map<number, number>();

  /**
   * Adds a bullet. It may replace a bullet whose hit was never reported: one with the same id, or the oldest if too many fly. Returns what
   * that one cost.
   */
  fire(id: number, price: number): number | undefined {
    const [oldest] = this.prices.keys();
    const lost = this.land(id) ?? (this.prices.size >= MOST ? this.land(oldest) : undefined);
    this.prices.set(id, price);
    return lost;
  }

  /** Ends a bullet's flight. Returns what it cost, or undefined if there was no such bullet. */
  land(id = 0): number | undefined {
    const price = this.prices.get(id);
    this.prices.delete(id);
    return price;
  }

  /** Ends all flights. Returns what those bullets cost together. */
  clear(): number {
    const sum = [...this.prices.values()].reduce((all, price) => all + price, 0);
    this.prices.clear();
    return sum;
  }
}
