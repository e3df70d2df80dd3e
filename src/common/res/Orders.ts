/** Of several things asked for in the same place, only the last may appear there, in whatever order they arrive. */
export class Orders {
  private readonly last = new WeakMap<object, object>();

  /** Tells later whether the order still counts. */
  place(target: object): () => boolean {
    const order = {};
    this.last.set(target, order);
    return () => this.last.get(target) === order;
  }

  /** Nothing is wanted there any more. */
  cancel(target: object): void {
    this.last.delete(target);
  }
}
