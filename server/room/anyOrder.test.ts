/*
 * Lets three players send random, often senseless messages to a real test server while their
 * connections are cut, then checks that no coin appeared or vanished. A witness who stays seated
 * hears what is paid and won at the table. Once every player's messages are handled, sumUp replays
 * what the witness heard into expected balances, and these must equal the scores that the server
 * reports. The witness must sit down before the players start, or their first payments would be
 * missing from the sum.
 */
import { expect, it } from 'vitest';
import type { ResponseOf } from '#proto/messages';
import { seeded } from '../../tools/seeded';
import { direct } from '../testing/call';
import { startTestServer } from '../testing/startTestServer';
import { Visitor } from '../testing/Visitor';

const begin = 1_000_000;
const rounds = 300;

/** Everything that a client may do at any moment, whether it makes sense or not. */
const deeds: ((visitor: Visitor, pick: (most: number) => number, fish: number) => void)[] = [
  (visitor, pick) => visitor.send('GameFire', { BulletID: [3 + 3 * pick(20)], FishID: pick(50) }),
  (visitor, pick) => visitor.send('GameFire', { BulletID: [3, 4, 5, 5, 6].slice(pick(5)), Cannon: 1e9, Double: true }),
  (visitor, pick, fish) => visitor.send('GameCrash', { BulletID: 3 + 3 * pick(20), FishID: fish }),
  (visitor, pick, fish) => {
    // Picked once, so that one shot is followed by three claims for the same bullet and fish.
    const BulletID = 3 + 3 * pick(20);
    visitor.send('GameFire', { BulletID: [BulletID] });
    for (let i = 0; i < 3; i++) visitor.send('GameCrash', { BulletID, FishID: fish });
  },
  (visitor, pick, fish) => visitor.send('GameCrash', { BulletID: 30_000 * pick(6) + 3 * pick(20), FishID: fish, Attach: [fish, fish] }),
  (visitor, pick) => visitor.send('GameCrash', { BulletID: -pick(9), FishID: -1 }),
  (visitor, pick) => visitor.send('ChangeBulletTimes', { BulletTimes: [10, 50, -20, 1e12][pick(4)] }),
  (visitor, pick) => visitor.send('ChangeBulletType', { BulletType: pick(12) * 100_000 }),
  (visitor, pick) => visitor.send('UseProp', { PID: [10000, 10001, 10003, 10006, 10041, 10022, 7][pick(7)], Counts: pick(5) - 1 }),
  (visitor) => visitor.send('UnlockCannon'),
  (visitor) => visitor.send('CharityAwardResp'),
  (visitor, pick) => visitor.send('RedundantResp', { Type: pick(14), SubType: 1e6 }),
  (visitor, pick) => visitor.send('BuyProp', { ID: 10000 + pick(50), Counts: pick(9) - 4 }),
  (visitor, pick) => visitor.send('LoginResp', { ServerID: 101, AutoSit: pick(2) === 0 }),
  (visitor, pick) => visitor.send('PlayerSitDown', { TableID: pick(2) - 1 }),
  (visitor) => visitor.send('LogoutResp'),
];

it('every coin is accounted for, whatever clients send and whenever their connections are cut', async () => {
  const { port, lines } = await startTestServer({ director: true, random: seeded(4) });
  const random = seeded(5);
  const pick = (most: number) => Math.floor(random() * most);
  // A table takes four players, so these three and the witness just fill one.
  const names = ['anna', 'bert', 'cleo'];
  const items = { 10000: 50, 10001: 50, 10003: 50, 10006: 50, 10041: 5, 10022: 9, 10104: 200 };
  const ids = new Map<number, string>();
  for (const who of names) {
    const { reply } = await direct(port, 'account', { who, profile: { Score: begin, Diamond: 99 }, features: { bag: { items } } });
    ids.set(JSON.parse(reply).id, who);
  }
  // This player sits there all the time, and is told what everybody pays and wins.
  const witness = await Visitor.enter(port, 'witness');
  const { scene } = await witness.sit();
  // The list isn't refreshed, so later rounds also aim at fish that have left the sea.
  const fish = scene.FishInfo.map(({ ID = 0 }) => ID);

  await Promise.all(
    names.map(async (who) => {
      let visitor = await Visitor.enter(port, who);
      for (let round = 0; round < rounds; round++) {
        if (pick(40) === 0) {
          visitor.socket.terminate();
          visitor = await (pick(2) === 0 ? Visitor.enter(port, who) : Visitor.comeBack(port, who));
        }
        // Handlers made by atTable ignore players without a seat, so seats are asked for often, in
        // about one round of four.
        if (pick(4) === 0) visitor.send('LoginResp', { ServerID: 101, AutoSit: true });
        deeds[pick(deeds.length)]?.(visitor, pick, fish[pick(fish.length)] ?? 0);
        // Waiting here also lets the three loops interleave; otherwise each would run on until its
        // next reconnection.
        if (round % 20 === 0) await allIsHandled(visitor);
      }
      await allIsHandled(visitor);
    }),
  );
  // The players are done by now, and messages on one connection keep their order, so this reply
  // comes after the payments already sent to the witness.
  await allIsHandled(witness);

  const { balances, payments } = sumUp(witness, ids);
  for (const who of names) {
    const { profile } = JSON.parse((await direct(port, 'account', { who })).reply);
    expect(profile.Score, who).toBe(balances.get(who));
  }
  // Without payments all balances would stay at the start value, and the comparison above would
  // prove nothing.
  expect(payments).toBeGreaterThan(100);
  // Tables catches errors in a table's step and only logs them, so they show up nowhere but here.
  expect(lines.filter((line) => line.includes('failed'))).toEqual([]);
});

async function allIsHandled(visitor: Visitor): Promise<void> {
  visitor.send('SyncTime');
  await visitor.next('SyncTime');
}

/** How many coins everybody has, according to the messages that one player has heard. */
function sumUp(witness: Visitor, ids: ReadonlyMap<number, string>): { balances: Map<string, number>; payments: number } {
  const balances = new Map([...ids.values()].map((who) => [who, begin]));
  const chairs = new Map<number, string | undefined>();
  let payments = 0;
  // From 1,000,000, a shot of 500 and a win of 1,200 leave 1,000,700 and count as two payments.
  // Chairs of strangers, such as the witness, are skipped.
  const book = (chair = -1, amount = 0) => {
    const who = chairs.get(chair);
    if (who === undefined || amount === 0) return;
    balances.set(who, (balances.get(who) ?? 0) + amount);
    payments++;
  };
  // The order matters: an amount belongs to whoever held the chair at that moment, and chairs
  // change hands.
  for (const { name, body } of witness.heard) {
    const told = body as ResponseOf<'PlayerSitDown'> & ResponseOf<'GameFire'> & ResponseOf<'GameCrash'> & ResponseOf<'UseProp'>;
    if (name === 'PlayerSitDown') for (const { ChairID = -1, UserID = 0 } of told.Info) chairs.set(ChairID, ids.get(UserID));
    if (name === 'GameFire') book(told.ChairID, -(told.UserScore ?? 0));
    if (name === 'GameCrash') for (const { Score } of told.DeadInfo) book(told.ChairID, Score);
    if (name === 'UseProp') book(told.ChairID, told.WinScore);
    if (name === 'UnlockCannon') book(told.ChairID, told.AwardScore);
  }
  return { balances, payments };
}
