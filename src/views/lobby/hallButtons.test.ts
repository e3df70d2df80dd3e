import { expect, test } from 'vitest';
import { newGame } from '../testing/newGame';

test('what a purchase opens has its button in the lobby at once', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { ItemInfoHallBtn } = await import('./ItemInfoHallBtn');
  const shown = () =>
    (stage.scene?.getComponentsInChildren(ItemInfoHallBtn) ?? []).flatMap(({ node }) =>
      node.awake && ['rankBtn', 'moreBtn'].includes(node.name) ? node.name : [],
    );
  await person.arrives({ Cannon: 10 });
  const before = shown();
  // With it the cannon's multiple rises to 100.
  game.pay(3000, 'first');
  await game.pass(5);
  expect([before, shown().sort(), game.faults]).toEqual([[], ['moreBtn', 'rankBtn'], []]);
});
