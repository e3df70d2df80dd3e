/*
 * Checks in the running lobby which rooms are open to a player with a given cannon multiple and
 * amount of gold, and what changes at once after a payment. Each arrival sets the balances, and
 * the components are then read from the scene.
 */
import { expect, test } from 'vitest';
import { newGame } from '../testing/newGame';

test('gates that the player can’t enter have a padlock, and the condition that isn’t met is red', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { RoomCard } = await import('./RoomCard');
  const { ItemInfoHallRoom } = await import('./ItemInfoHallRoom');
  const closed = () =>
    (stage.scene?.getComponentsInChildren(RoomCard) ?? []).flatMap(({ node, padlock, gameName, level }) =>
      node.awake && padlock.active ? `${gameName} ${level}` : [],
    );
  await person.arrives({ Cannon: 10, Score: 10_000 });
  expect(closed()).toEqual(['by 2', 'by 3', 'by 4']);
  await person.arrives({ Cannon: 1000, Score: 600_000 });
  // Room 1 is closed as well now, so a gate can also shut for a player who has grown too strong
  // for it.
  expect(closed()).toEqual(['by 1', 'by 4']);
  // Only the condition that isn't met has another colour: the cannon's multiple, or gold.
  const missing = () => {
    const fourth = stage.scene?.getComponentsInChildren(ItemInfoHallRoom)[3];
    // A label that isn't found would count as red too, because undefined differs from white.
    return [fourth?.labCannonLimit, fourth?.labGoldLimit].map((label) => label?.node.color !== 0xffffff);
  };
  expect(missing()).toEqual([true, false]);
  // The gold stays the same, but with ten times the multiple the red moves from the cannon to the
  // gold.
  await person.arrives({ Cannon: 10_000, Score: 600_000 });
  expect([missing(), game.faults]).toEqual([[false, true], []]);
});

test('a player who reaches VIP2 in the lobby may choose a table at once, in the room that such players enter', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { FuncCfg } = await import('#data/FuncCfg');
  const { ItemInfoHallRoom } = await import('./ItemInfoHallRoom');
  await person.arrives({});
  const before = person.texts.includes('Tables');
  game.pay(1006, 'order');
  await game.pass(5);
  expect([before, person.texts.includes('Tables')]).toEqual([false, true]);
  expect(stage.scene?.getComponentInChildren(ItemInfoHallRoom)?.gameCfg).toBe(FuncCfg.getServerCfg('by', 1));
});
