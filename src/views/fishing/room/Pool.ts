import type { Node } from '#engine/Node';

/** Keeps things that come and go all the time, and hides them while they aren't in use. So they needn't be created again and again. */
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
