import type { Node } from '#engine/Node';

/** Things with a node that come and go all the time. What isn't in use waits here, hidden, so that a steady sea makes no garbage. */
export class Pool<T extends { readonly node: Node }> {
  private readonly idle: T[] = [];

  /** `make` also adds the thing to where it is shown. `most`: how many may wait. */
  constructor(
    private readonly make: () => T,
    private readonly most: number,
  ) {}

  /** Makes some before they are needed. */
  fill(count: number): this {
    while (this.idle.length < Math.min(count, this.most)) this.give(this.make());
    return this;
  }

  take(): T {
    const thing = this.idle.pop() ?? this.make();
    thing.node.active = true;
    return thing;
  }

  give(thing: T): void {
    if (!thing.node.isValid) return;
    if (this.idle.length < this.most) {
      thing.node.active = false;
      this.idle.push(thing);
    } else thing.node.destroy();
  }
}
