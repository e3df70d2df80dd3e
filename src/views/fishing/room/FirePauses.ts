/** Why the own cannon rests. Each reason is held by whoever gave it; the cannon fires again when none is left. */
export class FirePauses {
  private readonly reasons = new Set<symbol>();

  get isPaused(): boolean {
    return this.reasons.size > 0;
  }

  /** The reason is for whoever looks for a cannon that doesn't fire. What is returned gives it up. */
  hold(reason: string): () => void {
    const held = Symbol(reason);
    this.reasons.add(held);
    return () => this.reasons.delete(held);
  }

  /** A new scene begins: whoever held one has gone. */
  clear(): void {
    this.reasons.clear();
  }
}
