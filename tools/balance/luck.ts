/*
 * Tests the odds themselves with players whose stake is counted in bullets: how quickly they go
 * broke, how far long runs drift apart, and whether betting high at the right moment pays. `play`
 * fires through a recorded stream of hits until the coins or the shots run out, and the first two
 * tests sum up many such games. The last one bets with changing prices, so it has a loop of its
 * own.
 */
import { Odds } from '../../server/room/balance/Odds';
import { type Kind, oddsTable, players, type Room, rooms } from '../../server/room/balance/tables';
import { table } from '../../server/tables';
import { at, fair, found, goal, type Hits, million, nameOf, percent, random, shotsASecond, stoneEach, sum, veteran } from './report';

/** Simulates ten minutes at the table, firing for four fifths of the time: how many coins are left, and how long they last. */
export function tenMinutes(hits: Hits): void {
  console.log(
    '\nAfter ten minutes: how many have lost all, how many had doubled their coins; the part that the unlucky twentieth, the median and the lucky twentieth still have; when half of all have lost everything',
  );
  for (const [room, streams] of hits) {
    console.log(`  ${nameOf(room)}`);
    for (const bullets of [300, 700, 2000]) {
      // The games take turns between the first two streams of the room. The limit is the number of
      // shots in ten minutes with a fifth of the time idle.
      const games = Array.from({ length: 1500 }, (_, i) => play(streams[i % 2] ?? [], bullets, 10 * 60 * 0.8 * shotsASecond));
      const ruin = games.filter(({ coins }) => coins < 1).length / games.length;
      const double = games.filter(({ peak }) => peak >= 2 * bullets).length / games.length;
      const kept = games.map(({ coins }) => coins / bullets).sort((one, other) => one - other);
      // Separate games with a far higher limit, since those above stop after ten minutes. Whoever
      // still has coins at the limit counts with that number of shots.
      const lasts = Array.from({ length: 100 }, (_, i) => play(streams[i % 2] ?? [], bullets, million / 2).shots).sort(
        (one, other) => one - other,
      );
      // Turns shots back into minutes of play including the pauses: at 4 shots a second, 2880
      // shots would be 15 minutes.
      const minutes = at(lasts, 0.5) / shotsASecond / 0.8 / 60;
      const spread = [0.05, 0.5, 0.95].map((part) => percent(at(kept, part))).join(', ');
      console.log(
        `    ${String(bullets).padStart(4)} bullets: ${percent(ruin)}, ${percent(double)}; ${spread}; ${Math.round(minutes)} min`,
      );
      // The other two stakes are only printed; the goals hold for 700 bullets.
      if (bullets !== 700) continue;
      goal('with a sensible multiple, at most a fifth lose all', ruin <= 0.2);
      goal('with a sensible multiple, 1 to 20 % double their coins', double >= 0.01 && double <= 0.2);
      goal('with a sensible multiple, half of all can play for 15 minutes', minutes >= 15);
    }
  }
}

/** Measures how much the odds even out long runs of good and bad luck. */
export function longRuns(hits: Hits): void {
  const stream = hits.get(rooms[1] as Room)?.[1] ?? [];
  // The same odds but without the lean, as a yardstick for what it achieves.
  const plain = new Odds({ ...oddsTable, lean: 0 }, [], random);
  const spread = (odds: Odds, shots: number) => {
    // The stake is so large that nobody runs out, which would cut the spread short. Each result is
    // measured against a steady loss of 0.045 bullets a shot, not against the average of the
    // games. Each game gets a new `veteran()`, so no luck is carried over.
    const ends = Array.from({ length: 200 }, () => play(stream, million * 10, shots, veteran(), odds).coins - million * 10 + 0.045 * shots);
    return Math.sqrt(sum(ends.map((end) => end * end)) / ends.length);
  };
  console.log('\nHow far the results of long play lie apart, in bullets, and how far they would if the odds didn’t even out luck');
  for (const hours of [1, 5, 20]) {
    const shots = hours * 3600 * shotsASecond;
    const [leaning, without] = [spread(fair, shots), spread(plain, shots)];
    console.log(`  ${hours} h: ${Math.round(leaning)} instead of ${Math.round(without)}`);
    if (hours === 20) goal('the odds at least halve long runs of luck', leaning < without / 2);
  }
}

/** Simulates cheats who could see when the sea owes them something, and who bet high only then. */
export function cheats(hits: Hits): void {
  // Takes the room where the most is found, so that the goals hold for the worst case.
  const extra = Math.max(...rooms.map(found));
  goal('no bullet is ever worth its price', oddsTable.payback + oddsTable.lean + extra < 1);
  const steps = table('CfgUnLockConnon').slice(1);
  // The stones that a million shots bring on average, spent below on one multiple after another
  // until they no longer suffice. The first row is left out, as players start with it.
  let stones = (million * oddsTable.payback) / stoneEach;
  let unlocked = 0;
  for (const { Diomends } of steps) {
    stones -= Diomends;
    if (stones < 0) break;
    unlocked++;
  }
  // Spread over the million shots, the gifts become a share that can be added to the payback.
  const gifts = (players.gift.start + unlocked * players.gift.unlock) / million;
  console.log(
    `\nA newcomer's first million shots unlock ${unlocked} multiples; with all gifts they pay back ${percent(oddsTable.payback + gifts)}`,
  );
  goal('with all gifts, new players get back at most 97 %', oddsTable.payback + gifts <= 0.97);
  goal('players lose in the long run, even with what the lobby gives back', oddsTable.payback + players.daily.back + extra < 1);
  const stream = hits.get(rooms[1] as Room)?.[1] ?? [];
  const luck = veteran();
  let spent = 0;
  let won = 0;
  for (let shot = 0; shot < 4 * million; shot++) {
    // `fair.hit` updates `luck`, so the price has to be chosen before each shot from what the last
    // one left behind.
    const price = luck.owed > 0 ? 900 : 100;
    spent += price;
    won += price * fair.hit(stream[shot % stream.length] as Kind, price, luck);
  }
  console.log(`Players who bet nine times as much whenever the sea owes them something get back ${percent(won / spent)}`);
  goal('such players get back at most 97 %', won / spent <= 0.97);
}

/**
 * Each shot costs 1, so coins and bullets are the same here. The start is random, so that games on
 * one stream differ, and the default `luck` is made anew for each call.
 */
function play(stream: Kind[], bullets: number, shots: number, luck = veteran(), odds = fair) {
  let place = Math.floor(random() * stream.length);
  let coins = bullets;
  let peak = coins;
  let shot = 0;
  // Stops as soon as less than one whole bullet is left. `shot` then tells how long the coins
  // lasted, or equals the limit if they did.
  for (; shot < shots && coins >= 1; shot++) {
    // Starts over at the end of the stream, so a game may be longer than the recording.
    place = (place + 1) % stream.length;
    coins += odds.hit(stream[place] as Kind, 1, luck) - 1;
    peak = Math.max(peak, coins);
  }
  return { coins, peak, shots: shot };
}
