/** The most that one seat may have in flight; clients stop at 60. */
const MOST = 100;

/** The paid bullets of one seat, until they hit. */
export class Bullets {
  private readonly prices = new Map<number, number>();

  get areTooMany(): boolean {
    return this.prices.size >= MOST;
  }

  fire(id: number, price: number): void {
    this.prices.set(id, price);
  }

  /** Takes a bullet out of its flight. Answers its price, and nothing when there was no such bullet. */
  land(id: number | undefined): number | undefined {
    const price = this.prices.get(id ?? 0);
    this.prices.delete(id ?? 0);
    return price;
  }

  /** Ends all flights. Answers what those bullets cost. */
  clear(): number[] {
    const prices = [...this.prices.values()];
    this.prices.clear();
    return prices;
  }
}
