// Plays millions of shots by the room's own tables and odds, and fails when a goal is missed. Takes a seed.
import { readFileSync } from 'node:fs';
import { type Luck, Odds } from '../server/room/balance/Odds';
import { type Swimmer, Tides } from '../server/room/balance/Tides';
import {
  robots as allRobots,
  drops,
  formations,
  isRoom,
  type Kind,
  kinds,
  oddsTable,
  players,
  type Robot,
  type Role,
  type Room,
  roads,
  rooms,
  timetable,
} from '../server/room/balance/tables';
import { seeded } from './seeded';

const robots = allRobots.tempers;
const shotsASecond = 6.5;
const million = 1_000_000;
let missed = 0;

const random = seeded(Number(process.argv[2] ?? 1));
const fair = new Odds(oddsTable, players.promises, random);
const table = <Row>(name: string): Row[] => JSON.parse(readFileSync(new URL(`../resources/config/${name}.json`, import.meta.url), 'utf8'));

console.log(`A million shots in each room, four at the table: ${robots.slice(0, 4).map(({ name }) => name)}`);
const stoneEach = drops.find((drop) => drop.items.includes(10104))?.each ?? 1;
const hits = new Map<Room, Kind[][]>();
for (const room of rooms) hits.set(room, playMillion(room));
tenMinutes();
longRuns();
cheats();
promisesOfTheLobby();
promisesOfTheGuide();
firstHour();
tenHours();
guests();
console.log(missed === 0 ? '\nAll goals are met.' : `\n${missed} goals are missed.`);
process.exitCode = missed === 0 ? 0 : 1;

/** A whole table fires without a pause. Answers what each seat has hit, shot by shot. */
function playMillion(room: Room): Kind[][] {
  const tides = new Tides(room, { timetable, roads, formations }, random);
  const seats = robots.slice(0, 4).map((robot) => ({
    robot,
    luck: veteran(),
    won: 0,
    shots: 0,
    hits: [] as Kind[],
    target: undefined as Swimmer | undefined,
    lets: 0,
    lastCatch: 0,
    catches: 0,
    prizes: 0,
    longest: 0,
  }));
  const counts: number[] = [];
  let looks = 0;
  let withAim = 0;
  let withBig = 0;
  let withoutBig = 0;
  let longestWithoutBig = 0;
  const arrivals = { prize: 0, game: 0, boss: 0, small: 0, middling: 0 };
  const caught = { ...arrivals };
  let now = 0;
  let nextLook = 0;
  for (let shot = 0; shot < million; shot += seats.length, now += 1 / shotsASecond) {
    if (now >= nextLook) {
      nextLook += 0.5;
      for (const fish of tides.advance(now)) arrivals[fish.role]++;
      const visible = [...tides.fish].filter((fish) => fish.from <= now);
      const isBigThere = visible.some((fish) => isBig(fish.role));
      counts.push(visible.length);
      looks++;
      if (visible.some((fish) => fish.kind.worth[0] >= 15)) withAim++;
      if (isBigThere) withBig++;
      withoutBig = isBigThere ? 0 : withoutBig + 0.5;
      longestWithoutBig = Math.max(longestWithoutBig, withoutBig);
    }
    for (const seat of seats) {
      if (!seat.target || seat.lets <= now || seat.target.till <= now || !tides.fish.has(seat.target)) {
        seat.target = aim(seat.robot, tides, now);
        seat.lets = now + seat.robot.holds;
      }
      if (!seat.target) continue;
      const { kind, role } = seat.target;
      const worth = fair.hit(kind, 1, seat.luck);
      seat.shots++;
      seat.hits.push(kind);
      if (worth === 0) continue;
      seat.won += worth;
      seat.catches++;
      seat.longest = Math.max(seat.longest, now - seat.lastCatch);
      seat.lastCatch = now;
      if (isBig(role)) seat.prizes++;
      tides.caught(seat.target);
      if (seat.target.lives === 0) caught[role]++;
    }
  }
  const shots = sum(seats.map((seat) => seat.shots));
  const payback = sum(seats.map((seat) => seat.won)) / shots + sold(room);
  counts.sort((a, b) => a - b);
  const inBounds = counts.filter((count) => count >= 25 && count <= 60).length / looks;
  const every = (count: number) => `${Math.round(now / count)} s`;
  console.log(
    `\n${nameOf(room)}: pays back ${percent(payback)} (${seats.map((seat) => `${seat.robot.name} ${percent(seat.won / seat.shots)}`).join(', ')})
  shots for a catch ${seats.map((seat) => (seat.shots / seat.catches).toFixed(1)).join(' ')}, for a prize ${seats.map((seat) => Math.round(seat.shots / seat.prizes)).join(' ')}; longest wait ${seats.map((seat) => Math.round(seat.longest)).join(' ')} s
  on screen ${at(counts, 0.01)} to ${at(counts, 0.99)} fish, mostly ${at(counts, 0.25)} to ${at(counts, 0.75)}; a prize fish every ${every(arrivals.prize)}, a game every ${every(arrivals.game)}, a boss every ${every(arrivals.boss)}
  caught are ${percent(caught.prize / arrivals.prize)} of the prize fish, ${percent(caught.game / arrivals.game)} of the games, ${percent(caught.boss / arrivals.boss)} of the bosses; somebody wins big every ${every(sum(seats.map((seat) => seat.prizes)))}
  something worth 15 in view for ${percent(withAim / looks)} of the time, something big for ${percent(withBig / looks)}, never without for more than ${longestWithoutBig} s`,
  );
  goal('pays back 94 to 97 %', payback >= 0.94 && payback <= 0.97);
  for (const seat of seats) goal(`${seat.robot.name} is at most 4.5 % off`, Math.abs(seat.won / seat.shots - oddsTable.payback) < 0.045);
  goal(`25 to 60 fish for 94 % of the time (${percent(inBounds)})`, inBounds > 0.94);
  goal(`always something to aim at (${percent(withAim / looks)})`, withAim / looks > 0.97);
  goal(`something big for three fifths of the time (${percent(withBig / looks)})`, withBig / looks > 0.6);
  goal(`never nothing big for 40 s (${longestWithoutBig})`, longestWithoutBig < 40);
  goal('a prize fish about every half minute', now / arrivals.prize > 15 && now / arrivals.prize < 35);
  goal('a boss every few minutes', now / arrivals.boss > 180 && now / arrivals.boss < 360);
  return seats.map((seat) => seat.hits);
}

/** How coins stand after ten minutes of firing for four fifths of the time, and how long they last. */
function tenMinutes(): void {
  console.log(
    '\nTen minutes: how many lose all, how many double, what the unlucky twentieth, the middle and the lucky twentieth keep; half are ruined after',
  );
  for (const [room, streams] of hits) {
    console.log(`  ${nameOf(room)}`);
    for (const bullets of [300, 700, 2000]) {
      const games = Array.from({ length: 1500 }, (_, i) => play(streams[i % 2] ?? [], bullets, 10 * 60 * 0.8 * shotsASecond));
      const ruin = games.filter(({ coins }) => coins < 1).length / games.length;
      const double = games.filter(({ peak }) => peak >= 2 * bullets).length / games.length;
      const kept = games.map(({ coins }) => coins / bullets).sort((one, other) => one - other);
      const lasts = Array.from({ length: 100 }, (_, i) => play(streams[i % 2] ?? [], bullets, million / 2).shots).sort(
        (one, other) => one - other,
      );
      const minutes = at(lasts, 0.5) / shotsASecond / 0.8 / 60;
      const spread = [0.05, 0.5, 0.95].map((part) => percent(at(kept, part))).join(', ');
      console.log(
        `    ${String(bullets).padStart(4)} bullets: ${percent(ruin)}, ${percent(double)}; ${spread}; ${Math.round(minutes)} min`,
      );
      if (bullets !== 700) continue;
      goal('a sensible multiple ruins at most a fifth', ruin <= 0.2);
      goal('it doubles the coins of 1 to 20 %', double >= 0.01 && double <= 0.2);
      goal('it lasts half of them 15 minutes', minutes >= 15);
    }
  }
}

function play(stream: Kind[], bullets: number, shots: number, luck = veteran(), odds = fair) {
  let place = Math.floor(random() * stream.length);
  let coins = bullets;
  let peak = coins;
  let shot = 0;
  for (; shot < shots && coins >= 1; shot++) {
    place = (place + 1) % stream.length;
    coins += odds.hit(stream[place] as Kind, 1, luck) - 1;
    peak = Math.max(peak, coins);
  }
  return { coins, peak, shots: shot };
}

/** How much of the spread of long play the leaning of the odds takes away. */
function longRuns(): void {
  const stream = hits.get(rooms[1] as Room)?.[1] ?? [];
  const plain = new Odds({ ...oddsTable, lean: 0 }, [], random);
  const spread = (odds: Odds, shots: number) => {
    const ends = Array.from({ length: 200 }, () => play(stream, million * 10, shots, veteran(), odds).coins - million * 10 + 0.045 * shots);
    return Math.sqrt(sum(ends.map((end) => end * end)) / ends.length);
  };
  console.log('\nSpread of a hunter’s coins, in bullets, as the odds lean and as they would be without');
  for (const hours of [1, 5, 20]) {
    const shots = hours * 3600 * shotsASecond;
    const [leaning, without] = [spread(fair, shots), spread(plain, shots)];
    console.log(`  ${hours} h: ${Math.round(leaning)} instead of ${Math.round(without)}`);
    if (hours === 20) goal('long runs of luck are at least halved', leaning < without / 2);
  }
}

/** Someone who could see what the sea owes, and bets high only when it does. */
function cheats(): void {
  const extra = Math.max(...rooms.map(sold));
  goal('no bullet is ever worth its price', oddsTable.payback + oddsTable.lean + extra < 1);
  const steps = table<{ Diomends: number }>('CfgUnLockConnon').slice(1);
  let stones = (million * oddsTable.payback) / stoneEach;
  let unlocked = 0;
  for (const { Diomends } of steps) {
    stones -= Diomends;
    if (stones < 0) break;
    unlocked++;
  }
  const gifts = (players.gift.start + unlocked * players.gift.unlock) / million;
  console.log(
    `\nA newcomer's first million shots unlock ${unlocked} multiples; with all gifts they pay back ${percent(oddsTable.payback + gifts)}`,
  );
  goal('it is at most 97 %', oddsTable.payback + gifts <= 0.97);
  goal('with what the lobby gives back, the sea still wins', oddsTable.payback + players.daily.back + extra < 1);
  const stream = hits.get(rooms[1] as Room)?.[1] ?? [];
  const luck = veteran();
  let spent = 0;
  let won = 0;
  for (let shot = 0; shot < 4 * million; shot++) {
    const price = luck.owed > 0 ? 900 : 100;
    spent += price;
    won += price * fair.hit(stream[shot % stream.length] as Kind, price, luck);
  }
  console.log(`Who bets nine times as much whenever the sea owes, gets back ${percent(won / spent)}`);
  goal('it pays at most 97 %', won / spent <= 0.97);
}

/** The lobby tells which fish live in a room, what they pay, and what can be won there. */
function promisesOfTheLobby(): void {
  const texts = Object.assign(
    {},
    ...['CfgStart'].map((name) => JSON.parse(readFileSync(new URL(`../resources/texts/${name}.json`, import.meta.url), 'utf8'))),
  );
  const promised = table<{ GameName: string; Level: number; fish_show: [number, string, string][]; prize_show: [number, number][] }>(
    'CfgStart',
  );
  for (const { GameName, Level, fish_show, prize_show } of promised) {
    if (GameName === 'special') continue;
    const room = rooms.find((row) => isRoom(row.rooms, GameName, Level));
    goal(`${GameName}${Level} has a sea`, room !== undefined);
    if (!room) continue;
    const alive = [room.small, room.middling, room.prize, room.game, room.boss].flat();
    for (const [kind, , range] of fish_show) {
      const worth = kinds.get(kind)?.worth.join('-');
      goal(
        `${GameName}${Level} has fish ${kind} for ${texts[range]?.[2]} (${worth})`,
        alive.includes(kind) && texts[range]?.[2] === `${worth}X`,
      );
    }
    for (const [item] of prize_show) {
      const falls = drops.some((drop) => drop.items.includes(item) && (!drop.rooms || isRoom(drop.rooms, GameName, Level)));
      goal(`${GameName}${Level} drops item ${item}`, item === 0 || falls);
    }
  }
}

/** The guide tells what comes with the next multiples. */
function promisesOfTheGuide(): void {
  const known = new Set([
    ...table<{ ID: number }>('CfgItem').map((row) => row.ID),
    ...table<{ ItemId: number }>('CfgCannonAndWing').map((row) => row.ItemId),
  ]);
  for (const { hintword, hintunlock } of table<{ hintword: number; hintunlock: number }>('CfgNewHand')) {
    if (hintunlock === 0 || !known.has(hintunlock)) continue;
    const comes = players.unlocks.some(({ multiple, items }) => multiple === hintword && items.some(([item]) => item === hintunlock));
    goal(`item ${hintunlock} comes with multiple ${hintword}`, comes);
  }
}

/** Newcomers who fire for three quarters of the time, take each new multiple, and a lower one when their coins run short. */
function firstHour(): void {
  const people = Array.from({ length: 1500 }, () => grow(1));
  const column = (pick: (person: (typeof people)[number]) => number) => people.map(pick).sort((a, b) => a - b);
  console.log('\nThe first hour of a newcomer: the lucky twentieth, the middle, the unlucky twentieth');
  const tell = (what: string, values: number[]) =>
    console.log(`  ${what.padEnd(28)} ${[0.05, 0.5, 0.95].map((part) => Math.round(at(values, part) * 10) / 10).join('  ')}`);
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
  const second = column((person) => (person.unlocked.get(100) ?? 36000) / 60);
  goal('the second room opens after 30 to 60 minutes', at(second, 0.5) > 30 && at(second, 0.95) < 60);
  goal('at most 8 % need relief', relieved <= 0.08);
  goal(
    'half of them have more coins than at the start',
    at(
      column((person) => person.coins),
      0.5,
    ) > players.coins,
  );
}

/** An hour on each of ten days. */
function tenHours(): void {
  const people = Array.from({ length: 200 }, () => grow(10));
  const column = (pick: (person: (typeof people)[number]) => number) => people.map(pick).sort((a, b) => a - b);
  const tell = (what: string, values: number[]) =>
    console.log(`  ${what.padEnd(28)} ${[0.1, 0.5, 0.9].map((part) => at(values, part)).join('  ')}`);
  console.log('\nAfter ten hours: the unlucky tenth, the middle, the lucky tenth');
  const prices = column((person) => person.price);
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

/** A player's way from the first shot. The multiple decides the room. */
function grow(hours: number) {
  const steps = table<{ multiple: number; Diomends: number; score: number }>('CfgUnLockConnon');
  let step = 0;
  let coins = players.coins;
  let stones = 0;
  let caught = 0;
  let level = 1;
  let relief = 0;
  let price = 10;
  let shots = 0;
  /** With fewer shots left than these, a newcomer takes a lower multiple; whoever has lost once does so earlier. */
  const careful = () => (step < 10 ? 150 : 300);
  const luck: Luck = { owed: 0, gift: players.gift.start, kept: 0 };
  const firsts: number[] = [];
  const unlocked = new Map<number, number>();
  let stream: Kind[] = [];
  let place = 0;
  /** The highest open multiple at which the coins are so many bullets. */
  const choose = (bullets: number) => {
    price = 10;
    for (const { multiple } of steps.slice(0, step + 1)) if (multiple * bullets <= coins) price = multiple;
  };
  const enter = () => {
    const next = hits.get(rooms[[100, 1000, 10000].filter((lowest) => price >= lowest).length] as Room)?.[0] ?? [];
    if (next === stream) return;
    stream = next;
    place = Math.floor(random() * next.length);
  };
  enter();
  let day = 1;
  let spent = 0;
  for (let now = 0.7; now < hours * 3600; now += 1 / shotsASecond / 0.75, shots++) {
    if (now > day * 3600) {
      day++;
      coins += Math.max(players.daily.least, players.daily.back * spent);
      spent = 0;
    }
    if (coins < 10) {
      coins += players.relief.coins;
      relief++;
    }
    if (coins < price || (shots % 200 === 0 && (coins < careful() * price || coins > 4 * careful() * price))) {
      choose(2 * careful());
      enter();
    }
    place = (place + 1) % stream.length;
    const worth = fair.hit(stream[place] as Kind, price, luck, now);
    coins += price * (worth - 1);
    spent += price;
    if (worth === 0) continue;
    while (firsts.length < luck.kept) firsts.push(now);
    stones += Math.floor((worth / stoneEach) * (price / (steps[step]?.multiple ?? 10)) + random());
    caught += worth;
    if (caught >= players.levels.first + (level - 1) * players.levels.more) {
      caught = 0;
      level++;
    }
    const next = steps[step + 1];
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

/** The robots' visits. */
function guests(): void {
  console.log('\nRobots: minutes at the table, part of it firing, and why they leave');
  for (const robot of robots) {
    const visits = Array.from({ length: 400 }, () => visit(robot));
    const mean = (pick: (one: (typeof visits)[number]) => number) => sum(visits.map(pick)) / visits.length;
    const why = ['time', 'lost', 'won'].map((reason) => `${reason} ${percent(mean((one) => (one.reason === reason ? 1 : 0)))}`);
    const minutes = mean((one) => one.minutes);
    console.log(`  ${robot.name.padEnd(8)} ${minutes.toFixed(1)} min, fires ${percent(mean((one) => one.fired))}, ${why.join(', ')}`);
    goal(`${robot.name} stays 2 to 25 minutes`, minutes >= 2 && minutes <= 25);
  }
}

function visit(robot: Robot) {
  const stream = hits.get(rooms[1] as Room)?.[robots.indexOf(robot) % 4] ?? [];
  const luck = veteran();
  const start = robot.bullets * 500;
  const stays = between(robot.stays) * 60;
  let coins = start;
  let place = Math.floor(random() * stream.length);
  let price = 500;
  let thinks = 0;
  let fired = 0;
  let now = 0;
  let reason = 'time';
  while (now < stays && reason === 'time') {
    for (const end = now + between(robot.fires); now < end; now += 1 / shotsASecond, fired += 1 / shotsASecond) {
      if (now >= thinks) {
        thinks = now + robot.changes * 60;
        price = Math.max(100, Math.min(900, Math.round(coins / robot.bullets / 100) * 100));
      }
      if (coins < price) break;
      place = (place + 1) % stream.length;
      coins += price * (fair.hit(stream[place] as Kind, price, luck) - 1);
    }
    if (coins < price || coins <= start * (1 - robot.leaves.lost)) reason = 'lost';
    if (coins >= start * robot.leaves.won) reason = 'won';
    now += between(robot.rests);
  }
  return { minutes: now / 60, fired: fired / now, reason };
}

function aim(robot: Robot, tides: Tides, now: number): Swimmer | undefined {
  let all = 0;
  for (const fish of tides.fish) if (fish.from <= now) all += robot.aims[fish.role];
  let left = random() * all;
  for (const fish of tides.fish) {
    if (fish.from > now) continue;
    left -= robot.aims[fish.role];
    if (left <= 0) return fish;
  }
  return undefined;
}

/** What things that can be sold add to the payback. */
function sold(room: Room): number {
  const prices = new Map(table<{ ID: number; SellPrice: number }>('CfgItem').map((item) => [item.ID, item.SellPrice]));
  const falling = drops.filter((drop) => drop.coins && drop.rooms?.some(([game, level]) => isRoom(room.rooms, game, level)));
  return sum(falling.map((drop) => (prices.get(drop.items[0] ?? 0) ?? 0) / (drop.coins ?? 1)));
}

function goal(what: string, isMet: boolean): void {
  if (isMet) return;
  missed++;
  console.log(`  MISSED: ${what}`);
}

function veteran(): Luck {
  return { owed: 0, gift: 0, kept: players.promises.length };
}

function isBig(role: Role): boolean {
  return role !== 'small' && role !== 'middling';
}

function nameOf(room: Room): string {
  return room.rooms.map(([game, level]) => `${game}${level || ''}`).join(' ');
}

function between([least, most]: readonly [number, number]): number {
  return least + random() * (most - least);
}

function at(sorted: number[], part: number): number {
  return sorted[Math.min(sorted.length - 1, Math.floor(part * sorted.length))] ?? Number.NaN;
}

function sum(values: number[]): number {
  return values.reduce((all, value) => all + value, 0);
}

function percent(part: number): string {
  return `${(part * 100).toFixed(1)} %`;
}
