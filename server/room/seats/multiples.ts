import { kingsRooms } from '#rules/dragonKing';
import { isAmong } from '#rules/rooms';
import type { Account } from '../../accounts/Account';
import { isAwake, levelOf, wealth } from '../../keptForRooms/wealth';
import { table } from '../../tables';
import type { Room } from '../rooms';
import { isJadeRoom } from './purses';

/** For how many shots the player's gold should last. */
const SHOTS = 500;

/** The multiples of the time temple. */
const ladder = [
  { from: 1000, to: 10_000, step: 500 },
  { from: 20_000, to: 100_000, step: 10_000 },
  { from: 150_000, to: 200_000, step: 50_000 },
];

/** The multiples that cannons can have in a room, the smallest first. */
export function multiplesOf(room: Pick<Room, 'GameName' | 'Level' | 'MinCannon' | 'MaxCannon'>): number[] {
  if (isJadeRoom(room)) {
    return ladder.flatMap(({ from, to, step }) => Array.from({ length: (to - from) / step + 1 }, (_, i) => from + i * step));
  }
  const multiples = table('CfgUnLockConnon').map(({ multiple }) => multiple);
  return multiples.filter((multiple) => multiple >= room.MinCannon && multiple <= room.MaxCannon);
}

/** The highest multiple that the player has unlocked. */
export function highestOf({ profile }: Account, room: Room): number {
  return isJadeRoom(room) ? profile.TimeCannon : profile.Cannon;
}

/**
 * The multiple with which a player begins. Clients then ask for another one, but not in the temple. So there it is one at which the
 * player's gold lasts, except where shots cost jade, which players often get only inside.
 */
export function firstOf(account: Account, room: Room): number {
  const isKept = room.GameName === 'temple' && !isJadeRoom(room);
  return isKept ? account.profile.Score / SHOTS : highestOf(account, room);
}

/** The multiples above the player's highest one that the god of wealth adds in the dragon king's rooms, the smallest first. */
export function blessedOf(account: Account, room: Room): number[] {
  if (!isAmong(kingsRooms, room) || !isAwake(account)) return [];
  const most = levelOf(wealth(account).Level)?.ExtraMultiple ?? 0;
  const steps = (table('CfgConfig').find(({ Variable }) => Variable === 'Caishenpaobei')?.Value5 ?? []) as number[];
  const highest = Math.min(room.MaxCannon, account.profile.Cannon);
  return steps.filter((more) => more > 0 && more <= most).map((more) => highest + more);
}
