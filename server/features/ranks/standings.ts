import { addDays } from '../../days';
import { countsOn, type Points, pointsBetween, type RankPeriod, spanOf } from '../../keptForRooms/rankPoints';
import { ofAll } from '../../ofAll';
import { rivalsIn, type Standing } from '../../room/robots/rivals';
import type { World } from '../../World';

/** What the best robot has at the end of a day. Players who play for some hours have more. */
const most: Readonly<Record<Points, number>> = {
  peak: 120_000,
  boss: 60_000_000,
  pearls: 6000,
  coupons: 800,
  honour: 200,
  bombs: 6_000_000,
  hatching: 9400,
  treasure: 7800,
  bounty: 9900,
  wrath: 900_000,
  beasts: 90_000_000,
  beast: 30_000_000,
  tiger: 900_000,
  heroes: 60_000,
  tower: 260,
  hearts: 900,
};

const valuesOfAll = ofAll(({ account }, points: Points, from: number, to: number) => {
  const value = pointsBetween(account, points, [from, to]);
  return value > 0 ? [{ account, value }] : [];
});

/** All players and robots with points, the best first. If two have the same, the one with the higher VIP level comes first. */
export function standings(world: World, points: Points, period: RankPeriod, now: number): Standing[] {
  const robots = new Map<number, Standing>();
  const [from, to] = spanOf(period, now);
  for (let start = from; start < Math.min(to, now); start = addDays(start, 1)) {
    if (!countsOn(points, start)) continue;
    for (const { account, value } of rivalsIn({ name: points, start, end: addDays(start, 1), most: most[points] }, now)) {
      robots.set(account.id, { account, value: value + (robots.get(account.id)?.value ?? 0) });
    }
  }
  const players = valuesOfAll(world, points, from, to);
  return [...players, ...robots.values()].filter(({ value }) => value > 0).sort((a, b) => b.value - a.value || vipOf(b) - vipOf(a));
}

const vipOf = ({ account }: Standing) => account.profile.VipLevel;
