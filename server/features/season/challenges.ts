import { seasonCounts } from '#rules/season';
import { seasonStates } from '#rules/states';
import type { Someone } from '../../accounts/Account';
import { midnight } from '../../days';
import type { Deed } from '../../deeds';
import type { Gift } from '../../give';
import { deedCounts } from '../../measures';
import { table } from '../../tables';
import { type Season, seasonNow } from './record';

type Challenge = ReturnType<typeof challenges>[number];

const challenges = () => table('CfgWarChallenge');

/** The groups after those of the six weeks: one for beginners, and one for the whole season. */
export const [ofBeginners, ofSeason] = [7, 8];
/** By how much the deluxe pass multiplies the experience from the weeks' challenges. */
const DELUXE = 1.5;

/** Whether this challenge asks for so many of the others in its group. */
const isWhole = ({ counts }: Challenge) => counts === 'challenges';

/** The name under which an account keeps what was done for a group. */
const keyOf = (group: number, counts: Challenge['counts']) => `${group}_season_${counts}`;

const groups = new Map<number, Challenge[]>();

/** All challenges of a group, except for the one that asks for the others. */
function ordinary(group: number): Challenge[] {
  const known = groups.get(group) ?? challenges().filter((row) => row.WeekType === group && !isWhole(row));
  groups.set(group, known);
  return known;
}

/** Counts a deed for all groups that are open. Returns whether it has completed a challenge. */
export function countDeed({ clock }: Someone, season: Season, deed: Deed): boolean {
  const today = midnight(clock.now());
  const more = seasonCounts.map((what): [Challenge['counts'], number] => [what, deedCounts[what](deed)]);
  // Players who stay online over midnight have come on both days.
  if (season.day !== today) more.push(['days', 1]);
  season.day = today;
  let isMet = false;
  for (const group of openGroups(seasonNow(clock).week)) {
    for (const [what, count] of more) {
      if (count === 0) continue;
      const key = keyOf(group, what);
      const before = season.done[key] ?? 0;
      season.done[key] = before + count;
      isMet ||= ordinary(group).some((row) => row.counts === what && before < row.Value && row.Value <= before + count);
    }
  }
  return isMet;
}

const openGroups = (week: number) => [...Array.from({ length: week }, (_, i) => i + 1), ofBeginners, ofSeason];

function progressOf(season: Season, row: Challenge): number {
  const { WeekType, counts, Value } = row;
  const done = isWhole(row)
    ? ordinary(WeekType).filter((one) => progressOf(season, one) >= one.Value).length
    : (season.done[keyOf(WeekType, counts)] ?? 0);
  return Math.min(Value, Math.floor(done));
}

const { ahead, claimed, claimable } = seasonStates;

function stateOf(season: Season, row: Challenge): number {
  if (season.paid.includes(row.ID)) return claimed;
  return progressOf(season, row) >= row.Value ? claimable : ahead;
}

/** A group as clients are told of it. */
export function groupOf(season: Season, group: number) {
  const whole = challenges().find((row) => row.WeekType === group && isWhole(row));
  return {
    rate: whole && progressOf(season, whole),
    state: whole && stateOf(season, whole),
    TaskInfo: ordinary(group).map((row) => ({ TaskID: row.ID, TaskRate: progressOf(season, row), TaskState: stateOf(season, row) })),
  };
}

/** Marks these challenges as claimed, and returns their rewards. */
export function payFor(season: Season, rows: readonly Challenge[]): Gift[] {
  return rows.flatMap(({ ID, WeekType, AwardExperience }) => {
    season.paid.push(ID);
    const more = season.deluxe && WeekType < ofBeginners ? DELUXE : 1;
    return AwardExperience.map(([id, count]): Gift => [id, Math.round(count * more)]);
  });
}

/** All challenges that can be claimed now. */
export const metIn = (season: Season): Challenge[] => challenges().filter((row) => stateOf(season, row) === claimable);

/** The challenge that a client wants to claim, or the reason why it can't be claimed. Undefined if there is no such challenge. */
export function toClaim(season: Season, group: number, id: number): Challenge | 'early' | 'taken' | undefined {
  const row = challenges().find(({ ID, WeekType }) => ID === id && WeekType === group);
  const state = row && stateOf(season, row);
  return state === ahead ? 'early' : state === claimed ? 'taken' : row;
}
