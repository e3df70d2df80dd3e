/** An array or a typed array. The functions below work for both. */
type List = unknown[];

const lists = {
  at(this: List, place: number): unknown {
    return this[place < 0 ? this.length + place : place];
  },
  findLast(this: List, fits: (value: unknown, place: number, list: List) => boolean): unknown {
    return this[lists.findLastIndex.call(this, fits)];
  },
  findLastIndex(this: List, fits: (value: unknown, place: number, list: List) => boolean): number {
    let place = this.length - 1;
    while (place >= 0 && !fits(this[place], place, this)) place--;
    return place;
  },
  toReversed(this: List): List {
    return this.slice().reverse();
  },
  toSorted(this: List, compare?: (a: unknown, b: unknown) => number): List {
    return this.slice().sort(compare);
  },
  with(this: List, place: number, value: unknown): List {
    const copy = this.slice();
    copy[place < 0 ? this.length + place : place] = value;
    return copy;
  },
};

/**
 * Functions that some of the browsers in the README lack, by the object that should have them: those that ES2023 has, because `lib` in
 * tsconfig.json allows them, and those of web pages that the game uses.
 */
export const newerFunctions: readonly [owner: object, functions: Record<string, unknown>][] = [
  [Object.getPrototypeOf(Int8Array.prototype), lists],
  [
    Array.prototype,
    {
      ...lists,
      toSpliced(this: List, ...change: [start: number, count: number]): List {
        const copy = this.slice();
        copy.splice(...change);
        return copy;
      },
    },
  ],
  [String.prototype, { at: lists.at }],
  [Object, { hasOwn: (owner: object, name: PropertyKey) => Object.getOwnPropertyDescriptor(owner, name) !== undefined }],
  [
    URL,
    {
      canParse(address: string, base?: string): boolean {
        try {
          return Boolean(new URL(address, base));
        } catch {
          return false;
        }
      },
    },
  ],
  [
    AbortSignal,
    {
      timeout(milliseconds: number): AbortSignal {
        const stop = new AbortController();
        setTimeout(() => stop.abort(), milliseconds);
        return stop.signal;
      },
    },
  ],
];

for (const [owner, functions] of newerFunctions) {
  for (const [name, value] of Object.entries(functions)) {
    if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
  }
}
