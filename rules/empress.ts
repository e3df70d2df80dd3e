import type { TextKey } from '#cache/names';
import { GreatFish } from './GreatFish';
import { usualRooms } from './rooms';
import type { DefineRow } from './Tables';

// The challenge of the dragon palace's empress, for client and server.

export const empressRooms = usualRooms(3);
/** The three parts of the challenge. In each of them she appears as another lady. */
export const parts = [1, 2, 3] as const;
export type EmpressPart = (typeof parts)[number];
export const empressKinds: Readonly<Record<EmpressPart, number>> = {
  1: GreatFish.PalaceMaiden,
  2: GreatFish.PalacePrincess,
  3: GreatFish.PalaceQueen,
};

/** For how many seconds her followers can be hunted. */
export const challengeLasts = 150;
/** The number that stands for her in messages. Besides her parts, these can announce that she comes, or that she leaves. */
export const toldAsEmpress = 48;
export const [sheComes, sheLeaves] = [4, -1] as const;

/** An award as it is in the table: an item, its caption, an unused number, how it sparkles, and the number of its badge. */
export type EmpressAward = readonly [item: number, caption: string, unused: number, sparkles: number, badge: number];

/** The awards of a part, for players above a certain VIP level and for all others, and the tips that are shown meanwhile. */
export function readEmpressPart(rows: readonly DefineRow[], part: EmpressPart) {
  const { Value5 = [], Value6 = [] } = rows.find(({ Variable }) => Variable === `LongGongNH${part}`) ?? {};
  const [honoured = [], others = []] = Value5 as EmpressAward[][];
  return { honoured, others, tips: Value6 as TextKey[] };
}
