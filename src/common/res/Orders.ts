/** Several things may be requested for one place. Only the latest may appear there, no matter in which order they arrive. */
export class Orders {
  private readonly last = new WeakMap<object, object>();

  /** Registers a request for a place. Returns a function that tells whether it is still the latest one. */
  place(target: object): () => boolean {
    const order = {};
    this.last.set(target, order);
    return () => this.last.get(target) === order;
  }

  /** Makes all requests for a place outdated. */
  cancel(target: object): void {
    this.last.delete(target);
  }
}
