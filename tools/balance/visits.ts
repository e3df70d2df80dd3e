/*
 * Replays recorded hits as 400 visits for each robot temper, and checks that the mean stay is
 * plausible. A visit alternates bursts of fire and rests until its time, its losses or its
 * winnings end it.
 */
import { type Kind, type Robot, robots } from '../../server/room/balance/tables';
import { between, fair, goal, percent, random, shotsASecond, sum, veteran } from './report';

/** Simulates how long robots stay at a table, and why they leave. */
export function guests(streams: readonly Kind[][]): void {
  console.log('\nRobots: minutes at the table, part of it firing, and why they leave');
  for (const robot of robots.tempers) {
    // Only four seats were recorded, so a fifth robot would replay the first stream.
    const visits = Array.from({ length: 400 }, () => visit(robot, streams[robots.tempers.indexOf(robot) % 4] ?? []));
    const mean = (pick: (one: (typeof visits)[number]) => number) => sum(visits.map(pick)) / visits.length;
    const why = ['time', 'lost', 'won'].map((reason) => `${reason} ${percent(mean((one) => (one.reason === reason ? 1 : 0)))}`);
    const minutes = mean((one) => one.minutes);
    console.log(`  ${robot.name.padEnd(8)} ${minutes.toFixed(1)} min, fires ${percent(mean((one) => one.fired))}, ${why.join(', ')}`);
    goal(`${robot.name} stays 2 to 25 minutes`, minutes >= 2 && minutes <= 25);
  }
}

function visit(robot: Robot, stream: readonly Kind[]) {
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
        // Bets a share of the purse, in whole hundreds from 100 to 900: with 100 bullets and
        // 73,000 coins, 730 becomes 700.
        price = Math.max(100, Math.min(900, Math.round(coins / robot.bullets / 100) * 100));
      }
      if (coins < price) break;
      place = (place + 1) % stream.length;
      // The bet is paid even when the fish is caught: a worth of 3 at a price of 500 adds 1000.
      coins += price * (fair.hit(stream[place] as Kind, price, luck) - 1);
    }
    // Checked only between bursts. With lost at 0.75, a start of 50,000 ends at 12,500 or less.
    if (coins < price || coins <= start * (1 - robot.leaves.lost)) reason = 'lost';
    if (coins >= start * robot.leaves.won) reason = 'won';
    now += between(robot.rests);
  }
  return { minutes: now / 60, fired: fired / now, reason };
}
