/*
 * Simulates a room's sea with four robot seats, prints how it paid and what was in view, and holds
 * both against the balance goals. Time is a plain counter that each round moves on by one shot
 * interval; twice a second, Tides advances and the fish in view are counted. Tides, the odds and
 * the choice of targets share one seeded random, so an added or reordered draw changes all that
 * follows.
 */
import { type Swimmer, Tides } from '../../server/room/balance/Tides';
import {
  formations,
  type Kind,
  oddsTable,
  type Robot,
  type Role,
  type Room,
  roads,
  robots,
  timetable,
} from '../../server/room/balance/tables';
import { at, fair, found, goal, million, nameOf, percent, random, shotsASecond, sum, veteran } from './report';

/** Four robots fire without a pause. Returns the kinds of fish that each of them has hit, shot by shot. */
export function playMillion(room: Room): Kind[][] {
  const tides = new Tides(room, { timetable, roads, formations }, random);
  const seats = robots.tempers.slice(0, 4).map((robot) => ({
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
  // A round gives each seat one chance to shoot: with four seats that is 250,000 rounds, or about
  // 38,460 s. A seat without a target uses up its chance, but no shot is counted for it.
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
      // The step must equal the distance between two looks: 79 looks in a row without a big fish
      // make 39.5 s.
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
      // With a bet of 1, worth is counted in bets, so won divided by shots is the payback: 96 won
      // with 100 shots is 0.96.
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
      // Read after tides.caught: a catch that leaves the fish with lives pays the seat, but the
      // fish doesn't count as caught yet.
      if (seat.target.lives === 0) caught[role]++;
    }
  }
  const shots = sum(seats.map((seat) => seat.shots));
  const payback = sum(seats.map((seat) => seat.won)) / shots + found(room);
  // Picking by position needs ascending numbers; without the comparison, sort would put 100 before
  // 25.
  counts.sort((a, b) => a - b);
  const inBounds = counts.filter((count) => count >= 25 && count <= 60).length / looks;
  const every = (count: number) => `${Math.round(now / count)} s`;
  console.log(
    `\n${nameOf(room)}: pays back ${percent(payback)} (${seats.map((seat) => `${seat.robot.name} ${percent(seat.won / seat.shots)}`).join(', ')})
  shots until a catch ${seats.map((seat) => (seat.shots / seat.catches).toFixed(1)).join(' ')}, until a prize ${seats.map((seat) => Math.round(seat.shots / seat.prizes)).join(' ')}; longest wait ${seats.map((seat) => Math.round(seat.longest)).join(' ')} s
  on screen ${at(counts, 0.01)} to ${at(counts, 0.99)} fish, mostly ${at(counts, 0.25)} to ${at(counts, 0.75)}; a prize fish every ${every(arrivals.prize)}, a game every ${every(arrivals.game)}, a boss every ${every(arrivals.boss)}
  caught are ${percent(caught.prize / arrivals.prize)} of the prize fish, ${percent(caught.game / arrivals.game)} of the games, ${percent(caught.boss / arrivals.boss)} of the bosses; a player wins big every ${every(sum(seats.map((seat) => seat.prizes)))}
  something worth 15 in view for ${percent(withAim / looks)} of the time, something big for ${percent(withBig / looks)}, never without for more than ${longestWithoutBig} s`,
  );
  goal('pays back 94 to 97 %', payback >= 0.94 && payback <= 0.97);
  // A seat's own payback leaves out what found adds, so it is compared with the odds table
  // instead.
  for (const seat of seats) goal(`${seat.robot.name} is at most 4.5 % off`, Math.abs(seat.won / seat.shots - oddsTable.payback) < 0.045);
  goal(`25 to 60 fish for 94 % of the time (${percent(inBounds)})`, inBounds > 0.94);
  goal(`always something to aim at (${percent(withAim / looks)})`, withAim / looks > 0.97);
  goal(`something big for three fifths of the time (${percent(withBig / looks)})`, withBig / looks > 0.6);
  goal(`never without something big for 40 s (${longestWithoutBig})`, longestWithoutBig < 40);
  goal('a prize fish about every half minute', now / arrivals.prize > 15 && now / arrivals.prize < 35);
  goal('a boss every few minutes', now / arrivals.boss > 180 && now / arrivals.boss < 360);
  return seats.map((seat) => seat.hits);
}

/**
 * Draws a visible fish with a chance in proportion to the robot's weight for its role. With
 * weights 2, 3 and 5 and a draw of 0.4, left starts at 4, falls to 2, then to -1: the second fish
 * is taken. Both loops must skip the same fish, or the sum wouldn't match. With no fish in view,
 * the result is undefined.
 */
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

function isBig(role: Role): boolean {
  return role !== 'small' && role !== 'middling';
}
