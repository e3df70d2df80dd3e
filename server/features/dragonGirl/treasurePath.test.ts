/*
 * Checks the way over the board by itself, and then plays walks on a test server until the
 * treasures run out. Each walk is compared with the board as it was just before, because walking
 * empties cells. All gold from walks and step rewards is summed up, and must match the player's
 * score at the end.
 */
import { expect, it } from 'vitest';
import { great, wayFrom } from '#rules/dragonGirl';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

// The way leads from cell 22 to the great prize and then on to cell 1, so five steps from cell 20
// end on cell 2.
it.each([
  [great, 5, [1, 2, 3, 4, 5]],
  [20, 3, [21, 22, great]],
  [20, 5, [21, 22, great, 1, 2]],
])('from cell %i a walk of %i steps leads over the right cells', (from, steps, way) => {
  expect(wayFrom(from, steps)).toEqual(way);
});

it('a treasure pays for one walk, and everything on the way and for the number of steps is given once', async () => {
  const { port } = await startTestServer({ director: true });
  const walks = 30;
  const items = { 10757: walks };
  await direct(port, 'account', { who: 'anna', profile: { Score: 1e6, Cannon: 1000 }, features: { bag: { items } } });
  const anna = await Visitor.enter(port, 'anna');
  const look = async () => {
    anna.send('LongNvXunBaoInfoResp');
    return anna.next('LongNvXunBaoInfoResp');
  };
  let steps = 0;
  let gold = 0;
  for (let walk = 0; walk < walks; walk++) {
    const before = await look();
    anna.send('LongNvXunBaoDoReq', { ID: 1 });
    const { ResCode, Steps = 0, SuperAwardIndex = 0, Award } = await anna.next('LongNvXunBaoDoReq');
    expect(ResCode).toBe(0);
    const way = wayFrom(before.CurrentCell ?? 0, Steps);
    // Gifts of the same item are added together, so one entry holds all the gold of a walk.
    const goldOf = Award?.Info.find(({ ID }) => ID === 0)?.Counts ?? 0;
    // After a great prize the board is laid out again, so only the cells before it are known.
    const known = way.slice(0, way.includes(great) ? way.indexOf(great) + 1 : way.length);
    // Cell 1 is at index 0. The great prize is looked up by the index that the server has drawn.
    const onWay = known.map((place) => (place === great ? before.SuperAward?.Info[SuperAwardIndex] : before.CellArray?.Info[place - 1]));
    const expected = onWay.reduce((sum, gift) => sum + (gift?.ID === 0 ? (gift.Counts ?? 0) : 0), 0);
    if (known.length === way.length) expect(goldOf).toBe(expected);
    const after = await look();
    expect(after.CurrentCell).toBe(way.at(-1));
    // Cells that were walked over must be empty now. A board that was laid out again has new gifts
    // there.
    if (!way.includes(great)) expect(way.filter((place) => after.CellArray?.Info[place - 1]?.Counts)).toEqual([]);
    steps += Steps;
    gold += goldOf;
  }
  anna.send('LongNvXunBaoDoReq', { ID: 1 });
  expect((await anna.next('LongNvXunBaoDoReq')).ResCode).toBe(1);

  const claim = async (Steps: number) => {
    anna.send('LongNvReceiveDoReq', { ID: 1, Steps });
    const { ResCode, Award } = await anna.next('LongNvReceiveDoReq');
    gold += Award?.Info.find(({ ID }) => ID === 0)?.Counts ?? 0;
    return ResCode;
  };
  // The first claim below needs 40 steps.
  expect(steps).toBeGreaterThan(40);
  // The reward for 40 steps is paid once, as 20 × 1000 gold. There are no rewards for exactly 41
  // or 1000 steps.
  expect([await claim(40), await claim(40), await claim(41), await claim(1000)]).toEqual([0, 1, 1, 1]);
  const { profile } = await accountOf(port, 'anna');
  expect(profile.Score).toBe(1e6 + gold);
});
