/** The items from the first to the last of these numbers are the cannons of the VIP levels 0 to 12. */
export const [firstVipCannon, lastVipCannon] = [90_000, 90_012];

/**
 * Splits the number that messages use for a cannon and wings: the cannon's digits are followed by the five digits of the wings. Either can
 * be 0 for none. If a VIP level's cannon comes with wings, its number is only that level.
 */
export function getCannonWing(id: number): [cannon: number, wing: number] {
  if (id > lastVipCannon) return [Math.floor(id / 100000), id % 100000];
  return id >= 10300 && id < firstVipCannon ? [0, id] : [id, 0];
}

/** Packs a cannon and wings into one number. The cannon of a VIP level is packed as that level. */
export function packCannonWing(cannon: number, wing: number | null): number {
  const level = cannon - firstVipCannon;
  return Number(`${level >= 0 && level <= 12 ? level : cannon}${wing || ''}`);
}
