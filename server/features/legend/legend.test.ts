/*
 * Follows one account through the legend tasks, from its first free claim through buying a pass to
 * the opening of a second group.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays each column of a task once, if the player has its pass, and opens the next ten tasks when most are done', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const list = async () => {
    anna.send('seaLegendList');
    return anna.next('seaLegendList');
  };
  // Builds counts for consecutive task numbers, with 1e9 meant to exceed what a task asks for.
  const done = (from: number, count: number) => Object.fromEntries(Array.from({ length: count }, (_, i) => [from + i, 1e9]));
  await direct(port, 'account', { who: 'anna', features: { legend: { done: done(1001, 1), claimed: {} } } });
  expect((await list()).TaskInfos).toHaveLength(10);
  const claim = async (AwardIndex: number) => {
    anna.send('seaLegendAward', { TaskID: 1001, AwardIndex });
    return anna.next('seaLegendAward');
  };
  expect((await claim(0)).RealAwards?.Info).toEqual([{ ID: 0, Counts: 4000 }]);
  // Column 0 is already claimed, and columns 1 and 2 lack their passes.
  for (const column of [0, 1, 2]) {
    anna.send('seaLegendAward', { TaskID: 1001, AwardIndex: column });
    await anna.next('OperateError');
  }
  await buy(port, 'anna', 8081);
  expect((await claim(1)).RealAwards?.Info).toEqual([{ ID: 1, Counts: 5 }]);
  // Seven of the first ten tasks are enough to open ten more. Only `done` is written here, and the
  // earlier claims still show in `AwardState`.
  await direct(port, 'account', { who: 'anna', features: { legend: { done: done(1001, 7) } } });
  const { AwardLock1, AwardLock2, TaskInfos } = await list();
  expect([AwardLock1, AwardLock2 ?? 0, TaskInfos.length, TaskInfos[0]?.AwardState]).toEqual([1, 0, 20, [1, 1, 0]]);
});
