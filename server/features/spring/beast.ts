import { beastLevels } from '#rules/spring';
import { kept } from '../../accounts/Account';
import { calendarOf } from '../../calendar';
import { midnight } from '../../days';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { tellDuration } from '../../give';
import { addPoints, type Points, pointsIn, type RankPeriod, raisePoints } from '../../keptForRooms/rankPoints';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { happenings } from '../../room/robots/rivals';
import { atTable } from '../../room/Tables';
import { leastMultiple } from '../../room/YearBeast';
import { prizesOf } from '../ranks/rankings';
import { standings } from '../ranks/standings';

const longest = 50;
/** How many catches of each player are remembered, and how many of all players are listed. */
const [keptCatches, toldCatches] = [5, 20];
/** Milliseconds between two catches of robots, and how old a listed catch can be. */
const [APART, TOLD] = [9 * 60_000, 86_400_000];
const PRICES = [100, 200, 500, 900];

/** Only catches of mutants are listed. A mutant is worth more than any other beast. */
const isMutant = (multiple: number) => multiple >= Math.min(...beastLevels.flatMap((level) => (level.isMutant ? level.multiple : [])));

const saved = kept('beastCatches', () => ({ catches: [] as { at: number; multiple: number; gold: number }[] }));
const catchesOfAll = ofAll(({ account }) => saved(account).catches.map((one) => ({ ...one, account })));

followDeeds(({ account, clock }, deed) => {
  if (deed.what !== 'catch' || !calendarOf(clock).isOpen('qilin')) return;
  if (!beastLevels.some(({ kind }) => kind === deed.kind)) return;
  const gold = deed.price * deed.worth;
  addPoints(account, 'beasts', gold, clock.now());
  raisePoints(account, 'beast', gold, clock.now());
  if (!isMutant(deed.worth)) return;
  const mine = saved(account);
  mine.catches = [{ at: clock.now(), multiple: deed.worth, gold }, ...mine.catches].slice(0, keptCatches);
});

/** The rankings by the types of their lists. The day's gold and yesterday's have a message of their own. */
const lists: Readonly<Record<number, readonly [Points, RankPeriod]>> = {
  1: ['beast', 'today'],
  2: ['beast', 'yesterday'],
  3: ['beasts', 'week'],
};

/** The beast of the spring festival: how strong it is, who has caught it, and who has won most from it. */
export default {
  messages: {
    YearMonsterInfoResp: atTable(({ table, seat }) => table.festivals.tellBeast(seat)),
    YearMonsterRecordResp({ world, clock }) {
      const now = clock.now();
      const { start = 0 } = calendarOf(clock).latest('qilin') ?? {};
      const robots = happenings('beasts', APART, Math.max(now - TOLD, start * 1000), now).flatMap(({ at, who, luck }) => {
        const multiple = leastMultiple(at);
        const gold = multiple * (PRICES[Math.floor(luck * 97) % PRICES.length] ?? 0);
        return isMutant(multiple) ? [{ at, account: who.account, multiple, gold }] : [];
      });
      const latest = [...catchesOfAll(world), ...robots].sort((a, b) => b.at - a.at).slice(0, toldCatches);
      return {
        RecordData: latest.map(({ at, account, multiple, gold }) => ({
          KillTime: Math.floor(at / 1000),
          NickName: account.profile.NickName,
          MonsterTimes: multiple,
          Score: gold,
        })),
      };
    },
    YearMonsterRankReq: (player, { Today = false }) => ({ Today, ...ranked(player, ['beasts', Today ? 'today' : 'yesterday']) }),
    YearMonsterRankListReq: (player, { RankType = 0 }) => ({ RankType, ...ranked(player, lists[RankType] ?? ['beast', 'today']) }),
  },
} satisfies Feature;

function ranked({ world, account, clock }: Player, ranking: readonly [Points, RankPeriod]) {
  const prizeOf = prizesOf(ranking);
  const { start = 0 } = calendarOf(clock).latest('qilin') ?? {};
  // On the first day there can be no list for yesterday.
  const hasList = ranking[1] !== 'yesterday' || start * 1000 < midnight(clock.now());
  const listed = hasList ? standings(world, ...ranking, clock.now()).slice(0, longest) : [];
  return {
    SelfScore: pointsIn(account, ...ranking, clock.now()),
    RankData: listed.map(({ account: { id, profile }, value: Score }, i) => ({
      ID: i + 1,
      UserID: id,
      NickName: profile.NickName,
      VipLevel: profile.VipLevel,
      Score,
      Award: tellDuration(prizeOf(i + 1)),
    })),
  };
}
