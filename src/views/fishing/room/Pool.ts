import type { Node } from '#engine/Node';

/** Keeps things that are often needed for a short time. They are hidden instead of destroyed, so that they can be used again. */
export class Pool<T extends { readonly node: Node }> {
  private readonly idle: T[] = [];

  /** `make` creates a thing and adds its node to the scene. At most `most` unused things are kept. */
  constructor(
    private readonly make: () => T,
    private readonly most: number,
  ) {}

  /** Creates some before they are needed. */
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
