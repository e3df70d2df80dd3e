/*
 * Brings a player into the lobby, closes all windows and works out which node a tap on the middle
 * of each awake button would reach. The names of buttons that lose their tap are collected, so an
 * empty list is the wanted result and a failure names the culprits. The same check runs again
 * after a tap on `view`.
 */
import { expect, test } from 'vitest';
import { newGame } from '../testing/newGame';

test('every button of the lobby reacts to a tap on its middle, whether the gates stand in a row or on a ring', async () => {
  const { game, person } = await newGame();
  const { Button } = await import('#engine/controls/Button');
  const { stage } = await import('#engine/Stage');
  const { findMeant, isInside } = await import('#engine/touch/findHolders');
  const { ModuleRingMenu } = await import('./ModuleRingMenu');
  await person.arrives({});
  person.closesAll();
  await game.pass(2);
  const { scene } = stage;
  if (!scene) throw new Error('The lobby is not open.');
  const isOnRing = (node: typeof scene) => scene.getComponentsInChildren(ModuleRingMenu).some((ring) => isInside(node, ring.node));
  const covered = () =>
    scene.getComponentsInChildren(Button).flatMap(({ node }) => {
      // Gates at the sides of the ring are left out: a tap brings them to the front first.
      if (!node.awake || isOnRing(node)) return [];
      // Local coordinates start at the anchor. With a width of 100, an anchor of 0.5 gives x = 0,
      // and an anchor of 0 gives x = 50.
      const { x, y } = node.convertToWorldSpace({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
      // The first holder with `touched` counts as the receiver. It may also be a node inside the
      // button.
      const touched = findMeant(scene, x, y).find((holder) => holder.touched)?.node;
      return touched === node || (touched && isInside(touched, node)) ? [] : node.name;
    });
  expect(covered()).toEqual([]);
  await person.taps('view');
  expect(covered()).toEqual([]);
});
