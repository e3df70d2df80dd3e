/** Clients choose some fish by their type. */
const types: Readonly<Record<number, number>> = {
  71: 38,
  80: 43,
  116: 16,
  320: 64,
  330: 67,
  340: 68,
  500: 50,
  550: 51,
  700: 52,
  750: 53,
  800: 41,
  920: 42,
  1121: 63,
  2000: 30,
  4500: 36,
  5000: 9,
  6000: 47,
  6010: 39,
  6200: 66,
};
/** Those of the temple, which look where they swim. */
const TEMPLE = { first: 651, last: 664, type: 49 };
const EMPRESS = 48;
/** A freeze doesn't hold these kinds. */
const restless = [319, 1300];

export function typeOf(kind: number): number {
  return kind >= TEMPLE.first && kind <= TEMPLE.last ? TEMPLE.type : (types[kind] ?? 0);
}

export function canFreeze(kind: number): boolean {
  return !restless.includes(kind) && ![EMPRESS, TEMPLE.type].includes(typeOf(kind));
}
