/*
 * Follows real purchases through a test server to check what new players get for their first
 * charge, and on which days their packs are for sale.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const [goods, cannon, week] = [3000, 10210, 7 * 86_400];

it('the first charge lends a cannon for a week, raises the multiple, and completes the tasks for new players', async () => {
  const { port, now } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await anna.sit();
  await buy(port, 'anna', goods);
  const bought = await anna.next('ChargeInGame');
  expect(bought).toMatchObject({ Type: 4, Cannon: 100, Award: [{ ID: 0, Counts: 800_000 }] });
  // Here Expire is a duration in seconds, while in the backpack below it is the moment at which
  // the cannon is taken back.
  expect(bought.CfgExpireAward?.Info).toContainEqual(expect.objectContaining({ ID: cannon, Expire: week }));
  const until = bought.BackPack?.Info.find(({ ID }) => ID === cannon)?.Expire ?? 0;
  // A precision of -1 accepts a difference of less than five seconds, which leaves time for the
  // messages.
  expect(until - now() / 1000).toBeCloseTo(week, -1);
  // The skipped multiples would have brought automatic fire and a cannon.
  const { items, expires } = (await accountOf(port, 'anna')).features.bag;
  // One of each without an expiry means that these are kept for good, unlike the lent cannon.
  for (const item of [10301, 10223]) expect([items[item], expires[item]]).toEqual([1, undefined]);

  anna.send('BYTaskInfoReq');
  const [task] = (await anna.next('BYTaskInfoReq')).Info;
  anna.send('BYTaskRewardReq', { ID: task?.ID ?? 0 });
  expect((await anna.next('BYTaskRewardReq')).Award?.Info).toHaveLength(1);
});

it('sells each pack for new players once, in their first seven days', async () => {
  const { port } = await startTestServer({ director: true });
  await Visitor.enter(port, 'anna');
  expect([await buy(port, 'anna', 7072), await buy(port, 'anna', 7072)]).toEqual([true, false]);
  // Six days later it is still the seventh day. One more day makes it the eighth, when the packs
  // are no longer sold.
  await direct(port, 'clock', { forward: 6 * 86_400 });
  expect(await buy(port, 'anna', 7073)).toBe(true);
  await direct(port, 'clock', { forward: 86_400 });
  expect(await buy(port, 'anna', 7074)).toBe(false);
});
