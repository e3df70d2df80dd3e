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

/** Groups after those of the six weeks: for beginners, and for the whole season. */
const [entry, active] = [7, 8];
/** What the deluxe pass adds to the weeks' experience. */
const DELUXE = 1.5;

/** Asks for so many of the others in its group. */
const isWhole = ({ counts }: Challenge) => counts === 'challenges';

/** Under which name an account keeps what was done for a group. */
const keyOf = (group: number, counts: Challenge['counts']) => `${group}_season_${counts}`;

const groups = new Map<number, Challenge[]>();

/** All of a group but the one that asks for them. */
function ordinary(group: number): Challenge[] {
  const known = groups.get(group) ?? challenges().filter((row) => row.WeekType === group && !isWhole(row));
  groups.set(group, known);
  return known;
}

/** Counts a deed for all groups that are open. Answers whether a challenge was met by it. */
export function countDeed({ clock }: Someone, season: Season, deed: Deed): boolean {
  const today = midnight(clock.now());
  const more = seasonCounts.map((what): [Challenge['counts'], number] => [what, deedCounts[what](deed)]);
  // Whoever stays over midnight is there on both days.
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

const openGroups = (week: number) => [...Array.from({ length: week }, (_, i) => i + 1), entry, active];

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

/** Notes that these have paid, and answers what they pay. */
export function payFor(season: Season, rows: readonly Challenge[]): Gift[] {
  return rows.flatMap(({ ID, WeekType, AwardExperience }) => {
    season.paid.push(ID);
    const more = season.deluxe && WeekType < entry ? DELUXE : 1;
    return AwardExperience.map(([id, count]): Gift => [id, Math.round(count * more)]);
  });
}

/** All that can be claimed. */
export const metIn = (season: Season): Challenge[] => challenges().filter((row) => stateOf(season, row) === claimable);

/** One that a client claims; or why it can't be. */
export function toClaim(season: Season, group: number, id: number): Challenge | 'early' | 'taken' | undefined {
  const row = challenges().find(({ ID, WeekType }) => ID === id && WeekType === group);
  const state = row && stateOf(season, row);
  return state === ahead ? 'early' : state === claimed ? 'taken' : row;
}
