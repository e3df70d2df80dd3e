/*
 * Takes one visitor through raising the time cannon and then exchanging bullets for jade on a test
 * server. All steps share one account, whose stock is set anew before each part, so the counts
 * checked later depend on it.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { templeMaterials } from '#rules/temple';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('an attempt at a higher multiple takes its whole price or nothing, and bullets are worth the same jade both ways', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const have = (items: Record<number, number>, profile = {}) =>
    direct(port, 'account', { who: 'anna', profile: { Diamond: 1000, ...profile }, features: { bag: { items } } });
  const held = async () => {
    const { profile, features } = await accountOf(port, 'anna');
    return { diamonds: profile.Diamond, items: features.bag.items };
  };
  const each = (count: number) => Object.fromEntries(templeMaterials.map(({ item }) => [item, count]));

  // One material is a single piece short of its price of 10. The others must stay untouched too.
  await have({ ...each(10), [templeMaterials[4].item]: 9 });
  visitor.send('TempleUnlock');
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Prop_Not_Enough });
  expect((await held()).items).toMatchObject({ ...each(10), [templeMaterials[4].item]: 9 });

  await have(each(500));
  let tries = 0;
  // Success is random, so the loop runs until two steps of 500 have worked. A failed attempt costs
  // as much as a successful one, and the stock covers 50 attempts.
  for (let cannon = 1000; cannon < 2000; tries++) {
    visitor.send('TempleUnlock');
    const { Tag, Cannon = 0 } = await visitor.next('TempleUnlock');
    expect(Cannon).toBe(cannon + (Tag === 1 ? 500 : 0));
    cannon = Cannon;
  }
  expect(await held()).toMatchObject({ diamonds: 1000 - 20 * tries, items: each(500 - 10 * tries) });

  await have({ 10017: 3 }, { TimeCannon: 200_000 });
  visitor.send('TempleUnlock');
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Cannon_MaxLimit });
  // Two bullets at 2,000,000 jade each bring 4,000,000, which then pays for exactly 8 at 500,000.
  // Both directions draw on the same daily number of exchanges.
  visitor.send('TempleChange', { Type: 0, PropId: 10017, Counts: 2 });
  expect(await visitor.next('TempleChange')).toEqual({ Bullet: 4_000_000, Bomb: 1, LeftTimes: 9 });
  visitor.send('TempleChange', { Type: 1, PropId: 10016, Counts: 8 });
  expect(await visitor.next('TempleChange')).toEqual({ Bomb: 8, Bullet: 0, LeftTimes: 8 });
});
