import { expect, test } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { newGame } from '../testing/newGame';

test('gates that the player can’t enter have a padlock, the temple’s too while there is nothing to fire', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { RoomCard } = await import('./RoomCard');
  const closed = () =>
    (stage.scene?.getComponentsInChildren(RoomCard) ?? []).flatMap(({ node, padlock, gameName, level }) =>
      node.awake && padlock.active ? `${gameName} ${level}` : [],
    );
  await person.arrives({ Cannon: 10, Score: 10_000 });
  expect(closed()).toEqual(['by 2', 'by 3', 'by 4']);
  await person.arrives({ Cannon: 1000, Score: 600_000 }, { [ItemId.BronzeBullet]: 1 });
  expect([closed(), game.faults]).toEqual([['by 1', 'by 4'], []]);
});
