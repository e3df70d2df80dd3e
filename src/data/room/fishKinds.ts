import { GreatFish } from '#rules/GreatFish';
import { FishRole, kindOf } from '#rules/room/FishRole';

/** Ranges of fish kinds that share the row of the first kind. */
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

/** Bosses of the temple that are recognised by their role, whatever kind their record contains. */
const bossByRole: Readonly<Record<number, number>> = {
  [FishRole.Marshal]: GreatFish.Marshal,
  [FishRole.GoldMarshal]: GreatFish.Marshal,
  [FishRole.BullKing]: GreatFish.BullDemonKing,
  [FishRole.GoldBullKing]: GreatFish.BullDemonKing,
};
/** Bosses that have a second number. */
const secondNumbers: Readonly<Record<number, number>> = {
  1600: GreatFish.PigMonk,
  1650: GreatFish.MonkeyKing,
  1700: GreatFish.LadySkeleton,
};

/** The kind as which a fish appears, by its record. */
export function kindThatComes(kind: number, role = 0): number {
  const real = getRealFishKindId(kind, role);
  return bossByRole[role] ?? secondNumbers[real] ?? real;
}

/** The kind whose row in the table describes a fish. */
export function getRealFishKindId(kind: number, role = 0): number {
  const family = families.find(([first, last]) => kind >= first && kind <= last);
  return family?.[0] ?? kindOf(role) ?? kind;
}
