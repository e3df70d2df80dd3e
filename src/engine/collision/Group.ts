import type { Node } from '../Node';
import type { Collider } from './Collider';

/**
 * The numbers that are stored for each member. There are two circles with the same centre: `outer` contains the whole shape, and `inner`
 * lies within it. These are the values in the scene…
 */
const left = 0;
const x = 1;
const y = 2;
const outer = 3;
const inner = 4;
/** …and these the ones in the node's space. */
const ownX = 5;
const ownY = 6;
const ownOuter = 7;
const ownInner = 8;
const id = 9;
const size = 10;

/**
 * Called with two members, given by their places in their groups. `sure` means that they certainly touch; otherwise their shapes must be
 * compared.
 */
type Found = (group: Group, index: number, other: Group, otherIndex: number, sure: boolean) => void;

/**
 * The colliders of one group. The numbers that each step needs lie together in one array: with hundreds of colliders, reading their objects
 * from memory would take longer than the calculation.
 */
export class Group {
  readonly members: Collider[] = [];

  private readonly nodes: Node[] = [];
  /** The members' places in the list, sorted from left to right in the last step. */
  private readonly order: number[] = [];
  private discs = new Float64Array(64 * size);
  /** The step for which the numbers in `discs` are valid. */
  private followedAt = 0;

  constructor(readonly name: string) {}

  add(collider: Collider): void {
    const index = this.members.length;
    this.members.push(collider);
    this.nodes.push(collider.node);
    this.order.push(index);
    if (this.members.length * size > this.discs.length) {
      const wider = new Float64Array(this.discs.length * 2);
      wider.set(this.discs);
      this.discs = wider;
    }
    this.measure(index);
  }

  remove(collider: Collider): void {
    const index = this.members.indexOf(collider);
    if (index < 0) return;
    this.order.splice(this.order.indexOf(index), 1);
    const last = this.members.length - 1;
    const moved = this.members.pop();
    const node = this.nodes.pop();
    if (index === last || !moved || !node) return;
    // The last member moves to the free place.
    this.members[index] = moved;
    this.nodes[index] = node;
    this.order[this.order.indexOf(last)] = index;
    this.discs.copyWithin(index * size, last * size, (last + 1) * size);
  }

  /** Called when a member's shape has changed. */
  update(collider: Collider): void {
    const index = this.members.indexOf(collider);
    if (index >= 0) this.measure(index);
  }

  /** Moves the circles to the nodes' current places, once in each step. */
  follow(step: number): void {
    if (step === this.followedAt) return;
    this.followedAt = step;
    const { nodes, discs, order } = this;
    for (let i = 0; i < order.length; i++) {
      const index = order[i] as number;
      const { a, b, c, d, tx, ty } = (nodes[index] as Node).world;
      const at = index * size;
      const middleX = discs[at + ownX] as number;
      const middleY = discs[at + ownY] as number;
      const across = a * a + b * b;
      const up = c * c + d * d;
      const slant = Math.abs(a * c + b * d);
      // How long and how short a line of length 1 can become. For nodes that are rotated and stretched, these are safe estimates.
      const reach = (discs[at + ownOuter] as number) * Math.sqrt(Math.max(across, up) + slant);
      const within = (discs[at + ownInner] as number) * Math.sqrt(Math.max(0, Math.min(across, up) - slant));
      const placeX = a * middleX + c * middleY + tx;
      const placeY = b * middleX + d * middleY + ty;
      // If a node's place is NaN, it is sorted to the end. Otherwise it would stop the search for all others.
      const edge = Number.isNaN(placeX + placeY + reach) ? Number.POSITIVE_INFINITY : placeX - reach;
      discs[at + left] = edge;
      discs[at + x] = placeX;
      discs[at + y] = placeY;
      discs[at + outer] = reach;
      discs[at + inner] = within;
      // Nodes rarely overtake each other within one step, so sorting the nearly sorted list costs little.
      let place = i;
      for (; place > 0 && (discs[(order[place - 1] as number) * size] as number) > edge; place--) order[place] = order[place - 1] as number;
      order[place] = index;
    }
  }

  idOf(index: number): number {
    return this.discs[index * size + id] as number;
  }

  /** Calls `found` for each pair that may touch, with one member of each group. */
  sweep(other: Group, found: Found): void {
    let i = 0;
    let j = 0;
    while (i < this.order.length && j < other.order.length) {
      // Each member is compared only with members of the other group that begin further to the right.
      if ((this.discs[(this.order[i] as number) * size] as number) <= (other.discs[(other.order[j] as number) * size] as number)) {
        if (other === this) j++;
        other.scan(j, this, this.order[i++] as number, found);
      } else this.scan(i, other, other.order[j++] as number, found);
    }
  }

  private scan(from: number, group: Group, index: number, found: Found): void {
    const { discs, order } = this;
    const one = index * size;
    const oneX = group.discs[one + x] as number;
    const oneY = group.discs[one + y] as number;
    const oneRadius = group.discs[one + outer] as number;
    const oneInner = group.discs[one + inner] as number;
    const right = oneX + oneRadius;
    for (let i = from; i < order.length; i++) {
      const other = (order[i] as number) * size;
      if (!((discs[other] as number) <= right)) return;
      const dx = (discs[other + x] as number) - oneX;
      const dy = (discs[other + y] as number) - oneY;
      const distance = dx * dx + dy * dy;
      const reach = (discs[other + outer] as number) + oneRadius;
      if (distance > reach * reach) continue;
      const sure = distance <= ((discs[other + inner] as number) + oneInner) ** 2;
      found(group, index, this, order[i] as number, sure);
    }
  }

  private measure(index: number): void {
    const collider = this.members[index] as Collider;
    const shape = collider.outline;
    this.discs[index * size + id] = collider.id;
    this.discs[index * size + ownX] = shape.middle.x;
    this.discs[index * size + ownY] = shape.middle.y;
    this.discs[index * size + ownOuter] = shape.radius;
    this.discs[index * size + ownInner] = shape.innerRadius;
  }
}
