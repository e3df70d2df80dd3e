/** Ids stay below it, so that two of them fit into one number. */
const idLimit = 2 ** 26;

/** Which colliders touch, two by two. A table of plain numbers, since hundreds of contacts are looked up in every step. */
export class Contacts {
  /** Both ids of a contact in one number; 0 is a free place. */
  private keys = new Float64Array(256);
  /** The last step at which each was noted. */
  private steps = new Int32Array(256);
  private count = 0;

  /** Notes that two touch at this step; true if they didn't at the step before. */
  note(one: number, other: number, step: number): boolean {
    const key = one < other ? one * idLimit + other : other * idLimit + one;
    const at = this.find(key);
    if (this.keys[at] === key) {
      const begins = this.steps[at] !== step - 1;
      this.steps[at] = step;
      return begins;
    }
    this.keys[at] = key;
    this.steps[at] = step;
    if (++this.count * 2 > this.keys.length) this.renew(step);
    return true;
  }

  /** The key's place, or the free one where it belongs. */
  private find(key: number): number {
    const { keys } = this;
    const mask = keys.length - 1;
    // Both ids count in the lower bits, where neighbours differ.
    let at = Math.imul(key / idLimit, 0x9e3779b1) + key;
    for (at &= mask; keys[at] !== 0 && keys[at] !== key; ) at = (at + 1) & mask;
    return at;
  }

  /** Forgets what has ended, and makes room for what hasn't. */
  private renew(step: number): void {
    const { keys, steps } = this;
    const lasting = [...keys.keys()].filter((at) => keys[at] !== 0 && (steps[at] as number) >= step - 1);
    let size = 256;
    while (size < lasting.length * 4) size *= 2;
    this.keys = new Float64Array(size);
    this.steps = new Int32Array(size);
    this.count = lasting.length;
    for (const old of lasting) {
      const at = this.find(keys[old] as number);
      this.keys[at] = keys[old] as number;
      this.steps[at] = steps[old] as number;
    }
  }
}
