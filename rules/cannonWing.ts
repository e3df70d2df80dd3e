/** The cannons that come with the VIP levels, 0 to 12, are the items from the first to the last of these. */
export const [firstVipCannon, lastVipCannon] = [90_000, 90_012];

/**
 * Cannon and wing, 0 for none, out of the one number that messages carry: the cannon's digits followed by the wing's five.
 * The VIP levels' cannons come without a wing; with one, their bare level stands for them.
 */
export function getCannonWing(id: number): [cannon: number, wing: number] {
  if (id > lastVipCannon) return [Math.floor(id / 100000), id % 100000];
  return id >= 10300 && id < firstVipCannon ? [0, id] : [id, 0];
}

/** The other way round. The VIP levels' cannons go by their bare levels. */
export function packCannonWing(cannon: number, wing: number | null): number {
  const level = cannon - firstVipCannon;
  return Number(`${level >= 0 && level <= 12 ? level : cannon}${wing || ''}`);
}
