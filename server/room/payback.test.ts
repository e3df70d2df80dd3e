import { expect, it } from 'vitest';
import { seeded } from '../../tools/seeded';
import { direct } from '../testing/call';
import { startTestServer } from '../testing/startTestServer';
import { Visitor } from '../testing/Visitor';
import { oddsTable, players } from './balance/tables';

/** `SHOTS=1000000 npx vitest run payback` fires more shots. */
const shots = Number(process.env.SHOTS ?? 4000);
const volley = 50;

it('shots over a real connection win back as much as the odds promise', { timeout: 120_000 + shots }, async () => {
  const { port } = await startTestServer({ director: true, random: seeded(7) });
  const luck = { owed: 0, gift: 0, kept: players.promises.length };
  await direct(port, 'account', { who: 'anna', profile: { Score: 1e9 }, features: { luck } });
  const anna = await Visitor.enter(port, 'anna');
  const { chair } = await anna.sit();
  // There are only clownfish, because their small wins soon even out the luck.
  await direct(port, 'still', {});
  let won = 0;
  for (let fired = 0; fired < shots; fired += volley) {
    const { reply } = await direct(port, 'fish', { kind: 1, count: volley, path: 75 });
    // Gives the bullets time to arrive, and the cannon time for the next ones.
    await direct(port, 'clock', { forward: 10 });
    for (const [i, FishID] of (JSON.parse(reply) as number[]).entries()) {
      anna.send('GameFire', { BulletID: [3 + i] });
      anna.send('GameCrash', { BulletID: 3 + i, FishID });
    }
    anna.send('SyncTime');
    await anna.next('SyncTime');
    for (const { ChairID, DeadInfo } of anna.heardOf('GameCrash')) {
      expect(ChairID).toBe(chair);
      for (const { Score = 0 } of DeadInfo) won += Score;
    }
  }
  // Allows three times the deviation that is usual for so many shots.
  expect(Math.abs(won / (shots * 10) - oddsTable.payback)).toBeLessThan(4.5 / Math.sqrt(shots));
});
