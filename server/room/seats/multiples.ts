import type { Account } from '../../accounts/Account';
import { isAwake, levelOf, wealth } from '../../keptForRooms/wealth';
import { table } from '../../tables';
import type { Room } from '../rooms';
import { isJadeRoom } from './purses';

const dragonKing = 4;
/** Shots that gold should last for. */
const SHOTS = 500;

/** Those of the time temple. */
const ladder = [
  { from: 1000, to: 10_000, step: 500 },
  { from: 20_000, to: 100_000, step: 10_000 },
  { from: 150_000, to: 200_000, step: 50_000 },
];

/** The multiples that a room's cannons can have, the least first. */
export function multiplesOf(room: Pick<Room, 'GameName' | 'Level' | 'MinCannon' | 'MaxCannon'>): number[] {
  if (isJadeRoom(room)) {
    return ladder.flatMap(({ from, to, step }) => Array.from({ length: (to - from) / step + 1 }, (_, i) => from + i * step));
  }
  const multiples = table('CfgUnLockConnon').map(({ multiple }) => multiple);
  return multiples.filter((multiple) => multiple >= room.MinCannon && multiple <= room.MaxCannon);
}

/** The highest that the player has unlocked. */
export function highestOf({ profile }: Account, room: Room): number {
  return isJadeRoom(room) ? profile.TimeCannon : profile.Cannon;
}

/** The one to begin with: clients then ask for another, but not in the temple. There it suits the player's gold; jade is often got only inside. */
export function firstOf(account: Account, room: Room): number {
  const isKept = room.GameName === 'temple' && !isJadeRoom(room);
  return isKept ? account.profile.Score / SHOTS : highestOf(account, room);
}

/** Those that the player's god of wealth adds on top of the highest one in the dragon king's rooms, the least first. */
export function blessedOf(account: Account, { GameName, Level, MaxCannon }: Room): number[] {
  if (GameName === 'temple' || Level !== dragonKing || !isAwake(account)) return [];
  const most = levelOf(wealth(account).Level)?.ExtraMultiple ?? 0;
  const steps = (table('CfgConfig').find(({ Variable }) => Variable === 'Caishenpaobei')?.Value5 ?? []) as number[];
  const highest = Math.min(MaxCannon, account.profile.Cannon);
  return steps.filter((more) => more > 0 && more <= most).map((more) => highest + more);
}
