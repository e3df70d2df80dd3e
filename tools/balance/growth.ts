/*
 * Plays the careers of new players shot by shot and checks how fast they get on. `grow` plays one
 * person through the recorded hits of the rooms and returns where they ended; the two exported
 * functions run it for a crowd, sort one result at a time and compare points of that order with
 * the goals. Luck, coins and stones belong to one player, while `random` and `fair` are shared by
 * all.
 */
import { newcomer } from '../../server/accounts/Account';
import type { Luck } from '../../server/room/balance/Odds';
import { type Kind, players, type Room, rooms } from '../../server/room/balance/tables';
import { table } from '../../server/tables';
import { at, fair, goal, type Hits, percent, random, shotsASecond, stoneEach } from './report';

/**
 * Simulates the first hour of newcomers. They fire for three quarters of the time, take each new multiple, and a lower one when their coins
 * run short.
 */
export function firstHour(hits: Hits): void {
  const people = Array.from({ length: 1500 }, () => grow(hits, 1));
  // Sorts a fresh array, so `people` keeps its order, and sorts upwards, as the parts given to
  // `at` count from the lowest.
  const column = (pick: (person: (typeof people)[number]) => number) => people.map(pick).sort((a, b) => a - b);
  console.log('\nThe first hour of new players: the lowest twentieth, the median, the highest twentieth');
  const tell = (what: string, values: number[]) =>
    console.log(`  ${what.padEnd(28)} ${[0.05, 0.5, 0.95].map((part) => Math.round(at(values, part) * 10) / 10).join('  ')}`);
  // Whoever hasn't had the catch by the end counts as 3600 seconds, so they stay in the statistics
  // as the slowest.
  const firsts = players.promises.map((promise, i) => ({ promise, times: column((person) => person.firsts[i] ?? 3600) }));
  for (const { promise, times } of firsts) {
    tell(`first catch of ${promise.worth[0]}, seconds`, times);
    goal(`19 of 20 have it within ${promise.within} s`, at(times, 0.95) <= promise.within);
  }
  for (const multiple of [20, 60, 100])
    tell(
      `multiple ${multiple}, minutes`,
      column((person) => (person.unlocked.get(multiple) ?? 36000) / 60),
    );
  tell(
    'coins after an hour',
    column((person) => person.coins),
  );
  tell(
    'level after an hour',
    column((person) => person.level),
  );
  const relieved = people.filter((person) => person.relief > 0).length / people.length;
  console.log(`  in need of relief            ${percent(relieved)}`);
  // Those who never unlock 100 count as 600 minutes. As play ends after 60, the goal fails if more
  // than about a twentieth of them miss it.
  const second = column((person) => (person.unlocked.get(100) ?? 36000) / 60);
  goal('the second room opens after 30 to 60 minutes', at(second, 0.5) > 30 && at(second, 0.95) < 60);
  goal('at most 8 % run out of coins and need relief', relieved <= 0.08);
  goal(
    'half of them have more coins than at the start',
    at(
      column((person) => person.coins),
      0.5,
    ) > newcomer.Score,
  );
}

/** Simulates players who play for an hour on each of ten days. */
export function tenHours(hits: Hits): void {
  const people = Array.from({ length: 200 }, () => grow(hits, 10));
  const column = (pick: (person: (typeof people)[number]) => number) => people.map(pick).sort((a, b) => a - b);
  const tell = (what: string, values: number[]) =>
    console.log(`  ${what.padEnd(28)} ${[0.1, 0.5, 0.9].map((part) => at(values, part)).join('  ')}`);
  console.log('\nAfter ten hours: the lowest tenth, the median, the highest tenth');
  const prices = column((person) => person.price);
  // The highest multiple unlocked, which may be above the one the player can afford to use.
  const highest = column((person) => person.multiple);
  tell(
    'coins',
    column((person) => Math.round(person.coins)),
  );
  tell('multiple in use', prices);
  tell('highest multiple', highest);
  tell(
    'relief taken',
    column((person) => person.relief),
  );
  goal('half of them play for 100 or more', at(prices, 0.5) >= 100);
  goal('the third room is open to half of them', at(highest, 0.5) >= 1000);
}

/** Simulates one player from the first shot on. The multiple decides in which room they play. */
function grow(hits: Hits, hours: number) {
  const steps = table('CfgUnLockConnon');
  let step = 0;
  let coins = newcomer.Score;
  let stones = 0;
  let caught = 0;
  let level = 1;
  let relief = 0;
  let price = 10;
  let shots = 0;
  /** The player takes a lower multiple when the coins are worth fewer shots than this. Newcomers are less careful. */
  const careful = () => (step < 10 ? 150 : 300);
  // `fair.hit` gets this same object for every shot and keeps the player's state in it; the loop
  // below reads `kept` and adds to `gift`.
  const luck: Luck = { owed: 0, gift: players.gift.start, kept: 0 };
  const firsts: number[] = [];
  const unlocked = new Map<number, number>();
  let stream: Kind[] = [];
  let place = 0;
  /** Takes the highest unlocked multiple at which the coins are worth at least this many bullets. */
  const choose = (bullets: number) => {
    price = 10;
    // The last match wins, so the table must be in rising order. With 9000 coins and 300 bullets,
    // that is the highest unlocked multiple up to 30; if there is none, 10 stays.
    for (const { multiple } of steps.slice(0, step + 1)) if (multiple * bullets <= coins) price = multiple;
  };
  const enter = () => {
    // The number of thresholds reached is the index of the room: a price of 500 reaches only 100,
    // which gives `rooms[1]`.
    const next = hits.get(rooms[[100, 1000, 10000].filter((lowest) => price >= lowest).length] as Room)?.[0] ?? [];
    // A change of price within the same room must not make the player jump to another place in its
    // hits.
    if (next === stream) return;
    stream = next;
    place = Math.floor(random() * next.length);
  };
  enter();
  let day = 1;
  let spent = 0;
  // Firing for three quarters of the time is spread evenly: each shot takes a third longer than at
  // the full rate.
  for (let now = 0.7; now < hours * 3600; now += 1 / shotsASecond / 0.75, shots++) {
    if (now > day * 3600) {
      day++;
      // A new day gives back part of what was spent on the day before, but never less than the
      // fixed minimum.
      coins += Math.max(players.daily.least, players.daily.back * spent);
      spent = 0;
    }
    // Below 10 coins not even the lowest multiple can be paid.
    if (coins < 10) {
      coins += players.relief.coins;
      relief++;
    }
    // Chooses anew at once when a shot can't be paid, otherwise only every 200 shots and if the
    // coins have left a wide band. A newcomer's band is 150 to 600 shots and the choice aims for
    // at least 300, so the price doesn't flip to and fro.
    if (coins < price || (shots % 200 === 0 && (coins < careful() * price || coins > 4 * careful() * price))) {
      choose(2 * careful());
      enter();
    }
    place = (place + 1) % stream.length;
    const worth = fair.hit(stream[place] as Kind, price, luck, now);
    coins += price * (worth - 1);
    spent += price;
    if (worth === 0) continue;
    // Every promise that this shot has fulfilled gets the present time, even if there are several.
    while (firsts.length < luck.kept) firsts.push(now);
    // Adding a random part before rounding down keeps the average exact: 0.3 stones become one
    // stone in 30 % of the cases. A price below the highest multiple earns proportionally fewer.
    stones += Math.floor((worth / stoneEach) * (price / (steps[step]?.multiple ?? 10)) + random());
    caught += worth;
    if (caught >= players.levels.first + (level - 1) * players.levels.more) {
      // What was caught beyond the need of this level is dropped.
      caught = 0;
      level++;
    }
    const next = steps[step + 1];
    // One catch unlocks at most one multiple; stones left over count towards the next.
    if (next && stones >= next.Diomends) {
      stones -= next.Diomends;
      step++;
      coins += next.score;
      luck.gift += players.gift.unlock;
      unlocked.set(next.multiple, now);
      // The client switches to the new multiple by itself.
      if (coins >= 100 * next.multiple) price = next.multiple;
      enter();
    }
  }
  return { coins, price, firsts, unlocked, level, relief, multiple: steps[step]?.multiple ?? 10 };
}
