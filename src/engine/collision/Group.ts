import type { Collider } from './Collider';

/** The colliders of one group from left to right. The discs around them lie side by side, so that a sweep reads them quickly. */
export class Group {
  private readonly members: Collider[] = [];
  /** Left edge, middle x and y, and radius of each. */
  private discs = new Float64Array(64);

  clear(): void {
    this.members.length = 0;
  }

  add(collider: Collider): void {
    const at = this.members.length * 4;
    if (at === this.discs.length) {
      const wider = new Float64Array(at * 2);
      wider.set(this.discs);
      this.discs = wider;
    }
    const { x, y, outer } = collider.shape;
    this.members.push(collider);
    this.discs[at] = x - outer;
    this.discs[at + 1] = x;
    this.discs[at + 2] = y;
    this.discs[at + 3] = outer;
  }

  /** Calls `found` for each two, one of either group, whose discs overlap. */
  sweep(other: Group, found: (one: Collider, other: Collider) => void): void {
    const count = this.members.length;
    const otherCount = other.members.length;
    let i = 0;
    let j = 0;
    while (i < count && j < otherCount) {
      // Each looks only at those of the other group that begin to its right.
      if ((this.discs[i * 4] as number) <= (other.discs[j * 4] as number)) {
        if (other === this) j++;
        other.scan(j, this, i++, found);
      } else this.scan(i, other, j++, found);
    }
  }

  private scan(from: number, group: Group, index: number, found: (one: Collider, other: Collider) => void): void {
    const { discs, members } = this;
    const one = group.members[index] as Collider;
    const x = group.discs[index * 4 + 1] as number;
    const y = group.discs[index * 4 + 2] as number;
    const radius = group.discs[index * 4 + 3] as number;
    const right = x + radius;
    const end = members.length * 4;
    for (let at = from * 4; at < end && (discs[at] as number) <= right; at += 4) {
      const dx = (discs[at + 1] as number) - x;
      const dy = (discs[at + 2] as number) - y;
      const reach = (discs[at + 3] as number) + radius;
      if (dx * dx + dy * dy <= reach * reach) found(one, members[at >> 2] as Collider);
    }
  }
}
