/** Kinds that special roles of fish stand for, by the `Type` of a fish that comes or dies. */
const kindByRole: Readonly<Record<number, number>> = {
  9: 5000,
  30: 2000,
  57: 2000,
  36: 4500,
  61: 4500,
  38: 71,
  39: 6010,
  41: 800,
  42: 920,
  43: 80,
  47: 6000,
  50: 500,
  51: 550,
  52: 700,
  53: 750,
  63: 1121,
  64: 320,
  66: 6200,
  67: 330,
  68: 340,
};

/** Kinds that share the row of the first one. */
const families: readonly (readonly [first: number, last: number])[] = [
  [600, 609],
  [610, 619],
  [620, 629],
  [1100, 1111],
  [1200, 1209],
  [1300, 1309],
  [1400, 1409],
  [1410, 1419],
  [1420, 1429],
  [1430, 1439],
  [1440, 1449],
  [1450, 1459],
  [1810, 1899],
];

/** The kind whose row describes a fish. */
export function getRealFishKindId(kind: number, role = 0): number {
  const family = families.find(([first, last]) => kind >= first && kind <= last);
  return family?.[0] ?? kindByRole[role] ?? kind;
}
