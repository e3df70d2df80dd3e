import type { TextKey } from '../.cache/names';
import { GreatFish } from './GreatFish';
import { usualRooms } from './rooms';
import type { DefineRow } from './Tables';

// The challenge of the dragon palace's empress, as client and server know it.

export const empressRooms = usualRooms(3);
/** She grows in three parts; in each she is another lady. */
export const parts = [1, 2, 3] as const;
export type EmpressPart = (typeof parts)[number];
export const empressKinds: Readonly<Record<EmpressPart, number>> = {
  1: GreatFish.PalaceMaiden,
  2: GreatFish.PalacePrincess,
  3: GreatFish.PalaceQueen,
};

/** Seconds in which her followers are hunted. */
export const challengeLasts = 150;
/** As messages number her, and what they announce: a part, that she comes, or that she leaves. */
export const toldAsEmpress = 48;
export const [sheComes, sheLeaves] = [4, -1] as const;

/** An award as the table has it: item, caption, nothing, sparkles, and which badge. */
export type EmpressAward = readonly [item: number, caption: string, unused: number, sparkles: number, badge: number];

/** A part's awards, above a VIP level and below it, and what is said while it lasts. */
export function readEmpressPart(rows: readonly DefineRow[], part: EmpressPart) {
  const { Value5 = [], Value6 = [] } = rows.find(({ Variable }) => Variable === `LongGongNH${part}`) ?? {};
  const [honoured = [], others = []] = Value5 as EmpressAward[][];
  return { honoured, others, tips: Value6 as TextKey[] };
}
