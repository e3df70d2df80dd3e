/** Ids stay below this limit, so that two of them fit into one number. */
const idLimit = 2 ** 26;

/**
 * Remembers which pairs of colliders touch. It is a hash table of plain numbers, because hundreds of contacts are looked up in every step.
 */
export class Contacts {
  /** Both ids of a contact, combined in one number. 0 is a free place. */
  private keys = new Float64Array(256);
  /** The step in which each contact was last seen. */
  private steps = new Int32Array(256);
  private count = 0;

  /** Remembers that two colliders touch in this step. Returns true if they didn't touch in the step before. */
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

  /** Returns the place of a key, or the free place where it belongs. */
  private find(key: number): number {
    const { keys } = this;
    const mask = keys.length - 1;
    // Both ids influence the lower bits, which decide the place.
    let at = Math.imul(key / idLimit, 0x9e3779b1) + key;
    for (at &= mask; keys[at] !== 0 && keys[at] !== key; ) at = (at + 1) & mask;
    return at;
  }

  /** Removes contacts that have ended, and makes the table larger if needed. */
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
