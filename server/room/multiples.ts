import { table } from '../tables';
import type { Room } from './rooms';

/** The multiples that a room's cannons can have, the least first. */
export function multiplesOf({ MinCannon, MaxCannon }: Pick<Room, 'MinCannon' | 'MaxCannon'>): number[] {
  const multiples = table('CfgUnLockConnon').map(({ multiple }) => multiple);
  return multiples.filter((multiple) => multiple >= MinCannon && multiple <= MaxCannon);
}
