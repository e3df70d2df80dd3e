import { CannonData } from '#data/CannonData';
import { firstVipCannon } from '#rules/cannonWing';

/** The pictures of a net: those with the numbers from `first` to `last` in an atlas. */
export interface NetStrip {
  readonly atlas: string;
  readonly first: number;
  readonly last: number;
}

interface Arms {
  /** The width and height of the bullet's hit box. */
  readonly box: readonly [number, number];
  readonly net: NetStrip;
}

/** The number of the double shot, which replaces the bullets of any cannon. */
export const doubleShot = 51;

/** Cannons that no player can own. They aren't in the table of cannons. */
const lent: Readonly<Record<number, Arms>> = {
  13: { box: [0, 0], net: { atlas: 'res/ui/wang2', first: 0, last: 0 } },
  20: { box: [50, 60], net: { atlas: 'res/ui/wang4', first: 0, last: 16 } },
  50: { box: [50, 60], net: { atlas: 'res/ui/wang4', first: 0, last: 5 } },
  [doubleShot]: { box: [80, 120], net: { atlas: 'res/ui/wang5', first: 0, last: 17 } },
};

/** Returns a cannon's number without the offset that the cannons of VIP levels have. The pictures are named after that number. */
export function bareCannon(cannon: number): number {
  return cannon < firstVipCannon ? cannon : cannon - firstVipCannon;
}

/** The plain cannon has two barrels from this multiple on. */
export const secondBarrel = 40;

/** Returns the path of a bullet's picture. */
export function bulletPicture(cannon: number, multiple: number): string {
  const barrels = multiple < secondBarrel ? 'dan' : 'shuang';
  return `res/ui/zidan/v_zidan${cannon || `0${barrels}`}`;
}

export function contactRect(cannon: number, multiple: number): readonly [number, number] {
  if (cannon === 0) return multiple < 50 ? [20, 50] : [50, 60];
  const [width = 0, height = 0] = CannonData.getCannonCfg(cannon)?.BulletRect ?? lent[cannon]?.box ?? [];
  return [width, height];
}

/** Returns null for a cannon that has no net. */
export function netStrip(cannon: number): NetStrip | null {
  const row = CannonData.getCannonCfg(cannon);
  if (!row) return lent[cannon]?.net ?? null;
  const [first = 0, last = 0] = row.NetFrame;
  return { atlas: row.NetAtlas, first, last };
}
