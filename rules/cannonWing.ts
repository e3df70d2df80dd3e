/**
 * Cannon and wing, 0 for none, out of the one number that messages carry: the cannon's digits followed by the wing's five.
 * The VIP levels' cannons, 90000 to 90012, come without a wing; with one, their bare level stands for them.
 */
export function getCannonWing(id: number): [cannon: number, wing: number] {
  if (id > 90012) return [Math.floor(id / 100000), id % 100000];
  return id >= 10300 && id < 90000 ? [0, id] : [id, 0];
}

/** The other way round. The VIP levels' cannons go by their bare levels. */
export function packCannonWing(cannon: number, wing: number | null): number {
  const level = cannon - 90000;
  return Number(`${level >= 0 && level <= 12 ? level : cannon}${wing || ''}`);
}
