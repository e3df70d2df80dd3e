/*
 * Simulates many catches of golden pigs and stars on clocks moved by hand, with seeded dice so
 * that the runs repeat. Prizes are weighed against stakes, and the pool against what was won from
 * it. The last test uses a whole table and looks at what its players hear.
 */
import { expect, it } from 'vitest';
import { GreatFish } from '#rules/GreatFish';
import { seeded } from '../../../tools/seeded';
import { Clock } from '../../Clock';
import { openTable } from '../../testing/openTable';
import { type Kind, kinds } from '../balance/tables';
import { Dice } from '../Dice';
import { PigPools } from './PigPools';
import { StarPools } from './StarPools';

const noon = Date.UTC(2026, 0, 1, 12);

it('the pool of the golden pigs pays as much in the long run as it takes, and loses what is won', () => {
  let now = noon;
  const pools = new PigPools(new Clock(() => now));
  const { seat } = openTable({ room: 103 }).sit();
  const dice = new Dice(seeded(7));
  const before = pools.coins('sea 3') ?? 0;
  seat.luck.owed = 0;
  let won = 0;
  for (let pigs = 0; pigs < 100_000; pigs++) {
    won += pools.draw(seat, 'sea 3', 160_000, dice).prize;
    now += 60_000;
  }
  expect(-won / seat.luck.owed).toBeCloseTo(1, 1);
  const own = pools.winners().find(({ account }) => account === seat.account);
  expect(own).toMatchObject({ pool: 'sea 3', share: 60 });
  // The winners include robots.
  expect(new Set(pools.winners().map(({ account }) => account)).size).toBeGreaterThan(1);

  now = noon;
  const fresh = new PigPools(new Clock(() => now));
  let prize = 0;
  while (prize === 0) ({ prize } = fresh.draw(seat, 'sea 3', 160_000, dice));
  expect(fresh.coins('sea 3')).toBe(before - prize);
  now += 1000;
  expect(fresh.coins('sea 3')).toBe(before - prize + 240);
  expect([fresh.draw(seat, 'sea 1', 160_000, dice).prize, fresh.coins('sea 1')]).toEqual([0, undefined]);

  // Another server learns from the accounts what players have won.
  const heir = new PigPools(new Clock(() => now));
  // The account still holds wins from the long run, which are later than this clock. They don't
  // lower the pool, because `coinsAt` counts wins only up to the moment it is asked about.
  heir.remember([seat.account]);
  expect(heir.coins('sea 3')).toBeLessThanOrEqual((fresh.coins('sea 3') ?? 0) + prize);
  expect(heir.winners().some(({ account }) => account === seat.account)).toBe(true);
});

// The rows reach different limits of the stake. With 10,000,000 coins in the pool, the first
// stakes 35 per cent of the worth, 105,000, but the second is held to 8 per cent of the pool,
// 800,000 instead of 1,050,000.
it.each([
  ['the least multiple', 'sea 3', 300_000],
  ['a high one', 'sea 3', 3_000_000],
  ['the highest', 'sea 4', 90_000_000],
] as const)("the star's pool brings on average what is staked for it with %s, and sometimes much", (_, pool, worth) => {
  let now = noon;
  const pools = new StarPools(new Clock(() => now));
  const { seat } = openTable({ room: 103 }).sit();
  const dice = new Dice(seeded(3));
  seat.luck.owed = 0;
  let [won, staked] = [0, 0];
  const shares = new Set<number>();
  for (let stars = 0; stars < 20_000; stars++) {
    const drawn = pools.draw(seat, pool, worth, dice);
    expect(drawn.prize).toBe(Math.floor((drawn.pool * drawn.share) / 100));
    won += drawn.prize;
    staked += drawn.staked;
    shares.add(drawn.share);
    now += 3600_000;
  }
  // `owed` falls when the smallest prize is more than could be staked. For a worth of 100,000 and
  // a least prize of 80,000, the stake is 70,000 and `owed` drops by 10,000, so a win of 80,000
  // still balances.
  expect((won + seat.luck.owed) / staked).toBeCloseTo(1, 1);
  expect([Math.min(...shares), Math.max(...shares)]).toEqual([1, 60]);
});

it('the pool is told together with a golden pig, also to players who sit down while the pig is there', () => {
  const { table, sit } = openTable({ room: 103 });
  const first = sit();
  expect(first.hear('glodScoreRecive')).toEqual([]);
  table.announce(table.sea.send(kinds.get(GreatFish.GoldenPig) as Kind, table.clock.now()));
  // The second player sits down only while this array is built, after the pig was announced. Each
  // must hear exactly one message.
  expect([first, sit()].map(({ hear }) => hear('glodScoreRecive').map(({ Pool = 0 }) => Pool > 0))).toEqual([[true], [true]]);
});
