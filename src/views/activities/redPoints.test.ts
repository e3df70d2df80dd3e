/*
 * Checks the red points of a tab and of a table's task button in a started game. The tab's state
 * is read before, during and after a stay at a table, and must go from lit to dark and back.
 */
import { expect, test } from 'vitest';
import { newGame } from '../testing/newGame';

test('awards that can be claimed only in the lobby have no red point at a table', async () => {
  const { game, person } = await newGame();
  const { RedPointManager } = await import('#common/redPoints/RedPointManager');
  const { stage } = await import('#engine/Stage');
  const { EntryButton } = await import('../fishing/sideButtons/EntryButton');
  // On this day the season's tasks begin, and one of them rewards the login.
  game.clock.pass(4 * 86_400);
  const isLit = async () => {
    await game.pass(5);
    return RedPointManager.getRedState('active', 3034);
  };
  await person.arrives({ Cannon: 1000 });
  const before = await isLit();
  expect(await person.enters('by', 1)).toBe(true);
  const atTable = await isLit();
  const isTaskLit = (part: number) => {
    // Sets both parts in each call, so that the point lit by the call before is put out before the
    // button is read.
    for (const one of [1, 2]) RedPointManager.productPointInfo('task', one === part, one);
    const buttons = stage.scene?.getComponentsInChildren(EntryButton) ?? [];
    return buttons.find(({ node }) => node.name === 'taskBtn')?.isLit;
  };
  expect([isTaskLit(2), isTaskLit(1)]).toEqual([false, true]);
  await person.goesHome();
  expect([before, atTable, await isLit(), game.faults]).toEqual([true, false, true, []]);
});
