import type { Draft, ResponseOf } from '#proto/messages';
import { type Account, kept } from '../../accounts/Account';
import type { Award } from '../../accounts/award';
import { keptToday } from '../../accounts/keptToday';
import { type WorldBoss, worldBosses } from '../balance/tables';
import { rivalsIn } from '../robots/rivals';

/** What a player has done in one visit of a world boss. */
export interface Hunt {
  readonly boss: number;
  /** The hour of the visit, which is the same at all tables. */
  readonly at: number;
  readonly harm: number;
  /** By how many per cent bought packs have raised the harm. `harm` includes it. */
  readonly bonus?: number;
  /** The prizes for the last blow, if this player struck it. */
  readonly last?: Award[];
}

type Rank = Draft<ResponseOf<'WorldBossPastRankResp'>['RankInfo'][number]['List'][number]>;

/** How many hunts are remembered for each player, and how many places a ranking has. */
const KEPT = 40;
const TOLD = 10;
const MINUTE = 60_000;

const hunts = kept('hunts', () => ({ past: [] as Hunt[] }));

/** The most harm that the player has done to each boss today, and the bosses whose chest was taken. */
export const dayOfHunts = keptToday('huntsOfDay', () => ({ best: {} as Record<number, number>, taken: [] as number[] }));

export const pastHunts = (account: Account, boss: number): Hunt[] => hunts(account).past.filter((hunt) => hunt.boss === boss);

export function keepHunt(account: Account, hunt: Hunt): void {
  const mine = hunts(account);
  mine.past = [...mine.past, hunt].slice(-KEPT);
}

const infoOf = (awards: readonly (readonly [number, number])[]) => awards.map(([ID, Counts]) => ({ ID, Counts }));

export const prizesFor = ({ places }: WorldBoss, place: number): Award[] =>
  infoOf(place < TOLD ? (places[place] ?? places.at(-1) ?? []) : worldBosses.others);

/** The prizes for a last blow with that part of the room's highest multiple. Everybody gets at least one of each. */
export const lastPrizes = ({ last }: WorldBoss, part: number): Award[] =>
  infoOf(last.map(([id, count]) => [id, Math.max(1, Math.round(count * part))] as const));

/** The ranking of a hunt, including robots at other tables, and who struck the last blow. */
export function settle(boss: WorldBoss, at: number, players: readonly { account: Account; hunt: Hunt }[]) {
  const contest = { name: `hunt ${boss.boss}`, start: at, end: at + MINUTE, most: worldBosses.rivals, count: 12 };
  const rivals = rivalsIn(contest, contest.end).map(({ account, value }) => ({
    account,
    hunt: { boss: boss.boss, at, harm: value } as Hunt,
  }));
  const rankOf = (account: Account, { harm, bonus = 0 }: Hunt, place: number, awards: Award[]): Rank => {
    const { NickName, VipLevel } = account.profile;
    return { ID: place + 1, NickName, VipLevel, Damage: harm, AddDamage: bonus, Award: { Info: awards } };
  };
  const all = [...players, ...rivals].sort((a, b) => b.hunt.harm - a.hunt.harm);
  const ranks = new Map(all.map(({ account, hunt }, place) => [account, rankOf(account, hunt, place, prizesFor(boss, place))]));
  // If no player has struck the last blow, a robot has.
  const winner = players.find(({ hunt }) => hunt.last) ?? rivals[(at / MINUTE) % rivals.length];
  const last = winner && rankOf(winner.account, winner.hunt, all.indexOf(winner), winner.hunt.last ?? lastPrizes(boss, 1));
  return { ranks, List: [...ranks.values()].slice(0, TOLD), last };
}
