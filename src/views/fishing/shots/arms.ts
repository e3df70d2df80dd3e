import { CannonData } from '#data/CannonData';
import { firstVipCannon } from '#rules/cannonWing';

/** The pictures of a net: those from `first` to `last` in an atlas. */
export interface NetStrip {
  readonly atlas: string;
  readonly first: number;
  readonly last: number;
}

interface Arms {
  /** Width and height of the bullet's hit box. */
  readonly box: readonly [number, number];
  readonly net: NetStrip;
}

/** The double shot: it takes the place of whatever the cannon fires. */
export const doubleShot = 51;

/** Cannons that nobody can own, and that the table of cannons therefore lacks. */
const lent: Readonly<Record<number, Arms>> = {
  13: { box: [0, 0], net: { atlas: 'res/ui/wang2', first: 0, last: 0 } },
  20: { box: [50, 60], net: { atlas: 'res/ui/wang4', first: 1, last: 16 } },
  50: { box: [50, 60], net: { atlas: 'res/ui/wang4', first: 1, last: 5 } },
  [doubleShot]: { box: [80, 120], net: { atlas: 'res/ui/wang5', first: 1, last: 17 } },
};

/** A VIP level's cannon goes by its bare level here: so its pictures are named. */
export function bareCannon(cannon: number): number {
  return cannon < firstVipCannon ? cannon : cannon - firstVipCannon;
}

/** The plain cannon gets its second barrel with the multiple 40. */
export function bulletPicture(cannon: number, multiple: number): string {
  const barrels = multiple < 40 ? 'dan' : 'shuang';
  return `res/ui/zidan/v_zidan${cannon || `0${barrels}`}`;
}

export function contactRect(cannon: number, multiple: number): readonly [number, number] {
  if (cannon === 0) return multiple < 50 ? [20, 50] : [50, 60];
  const [width = 0, height = 0] = CannonData.getCannonCfg(cannon)?.BulletRect ?? lent[cannon]?.box ?? [];
  return [width, height];
}

/** Null for a cannon that has no net. */
export function netStrip(cannon: number): NetStrip | null {
  const row = CannonData.getCannonCfg(cannon);
  if (!row) return lent[cannon]?.net ?? null;
  const [first = 0, last = 0] = row.NetFrame;
  return { atlas: row.NetAtlas, first, last };
}
