/*
 * Opens the login scene twice, with two recording functions in place of the real singletons, and
 * expects each to have run once, in the order of the list.
 */
import { expect, test, vi } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { init } from './init';

const begun = vi.hoisted((): string[] => []);
vi.mock('./singletons', () => ({ singletons: [() => begun.push('tables'), () => begun.push('bag')] }));

test('what all later scenes need is started only once, however often a player comes back to the login', () => {
  // Each round creates a new component, so the memory of the first start can't lie in the
  // component itself.
  for (let login = 0; login < 2; login++) {
    const scene = new Node();
    scene.addComponent(init);
    stage.show('ViewLogin', scene);
  }
  expect(begun).toEqual(['tables', 'bag']);
});
