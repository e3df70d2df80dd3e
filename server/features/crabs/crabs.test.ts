/*
 * Checks the exchange of suits through a visitor's messages to a test server, and the weekly
 * clearing of suits directly on an account. The first test fixes the dice and fills the bag by
 * hand, so that gold and points can be compared exactly. The second runs on a clock of its own
 * that it moves by a week.
 */
import { expect, it } from 'vitest';
import { award, held } from '../../accounts/award';
import { clearOldSuits, fitting } from '../../keptForRooms/suits';
import { accountOf, direct } from '../../testing/call';
import { openTable } from '../../testing/openTable';
import { startTestServer, testDay } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const [spade, heart, club, diamond, crown] = [10151, 10152, 10153, 10154, 10155];

it('exchanges sets of suits for their rewards, and removes what is left on Monday', async () => {
  // At 0.99 the roll misses the chance of 0.3, so no set brings its extra item, and bounty points
  // come to 5000 + 0.99 × 5000 = 9950.
  const { port } = await startTestServer({ director: true, random: () => 0.99 });
  const account = (more: object = {}) => accountOf(port, 'anna', more);
  await account({ profile: { Cannon: 100 } });
  const anna = await Visitor.enter(port, 'anna');
  await account({ features: { bag: { items: { [spade]: 2, [heart]: 1, [club]: 1, [diamond]: 3, [crown]: 1 } } } });
  await anna.sit(102);
  await direct(port, 'still', {});
  const { profile } = await account();
  anna.send('ConvertCrab', { ConvertID: 1 });
  expect(await anna.next('ConvertCrab')).toMatchObject({ Award: { Info: [{ ID: 0, Counts: 5000 }] }, CrabScore: 0 });
  anna.send('ConvertCrabAll');
  const all = await anna.next('ConvertCrabAll');
  // The greatest set is exchanged first, and then what is left.
  expect(all.CrabScore).toEqual([9950, 0, 0]);
  expect(all.Award?.Info).toEqual([{ ID: 0, Counts: 94_000 + 20_000 + 5000 }]);
  expect(all.Prop?.Info.every(({ Counts }) => !Counts)).toBe(true);
  const after = await account();
  expect(after.profile.Score - profile.Score).toBe(5000 + 119_000);
  // No suits are left by now, so the refusal arrives as an OperateError.
  anna.send('ConvertCrab', { ConvertID: 1 });
  await anna.next('OperateError');

  await account({ features: { bag: { items: { [crown]: 4 } } } });
  // Seven days pass a Monday, whatever day the test starts on.
  await direct(port, 'clock', { forward: 7 * 86_400 });
  anna.send('LoginResp', { ServerID: 102, AutoSit: true });
  const { CrabProp } = await anna.next('LoginResp');
  expect(CrabProp.map(({ PropCount = 0 }) => PropCount)).toEqual([0, 0, 0, 0, 0]);
});

it('keeps suits that fall after midnight for a player who has been at the table since before', () => {
  let now = testDay;
  const { account } = openTable().sit();
  const owner = { account, clock: { now: () => now } } as Parameters<typeof clearOldSuits>[0];
  clearOldSuits(owner);
  now += 7 * 86_400_000;
  // The suits go through `fitting` in the new week before they are awarded, so the clearing after
  // it must leave them.
  award(account, fitting(owner, [{ ID: spade, Counts: 2 }]));
  clearOldSuits(owner);
  expect(held(account, spade)).toBe(2);
});
