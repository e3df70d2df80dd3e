/** Great wins of one seat are told one after the other. */
export class Turns {
  private readonly telling = new Set<object>();
  private readonly waiting: (() => void)[] = [];

  /** Nothing is told, or only what belongs to this one. */
  isFree(teller?: object): boolean {
    return [...this.telling].every((one) => one === teller);
  }

  begin(teller: object): void {
    this.telling.add(teller);
  }

  /** Calls back as soon as all has been told. */
  wait(call: () => void): void {
    this.waiting.push(call);
  }

  end(teller: object): void {
    this.telling.delete(teller);
    while (this.telling.size === 0 && this.waiting.length > 0) this.waiting.shift()?.();
  }
}
