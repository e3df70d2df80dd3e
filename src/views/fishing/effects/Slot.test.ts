/*
 * Checks that a slot drops prefabs that arrive too late. Loading is replaced by a queue, so the
 * test decides when they arrive.
 */
import { expect, test, vi } from 'vitest';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { Slot } from './Slot';

test('only the latest prefab is shown, and none that loads after the slot was cleared', () => {
  const late: (() => void)[] = [];
  vi.spyOn(assets, 'load').mockImplementation((_kind, path, done) => {
    late.push(() => done(null, { instantiate: () => new Node(path.slice(-1)) } as never));
  });
  const arrive = () => {
    // The newest request is answered first, so 'a' arrives after 'b' and must not replace it.
    for (const one of late.splice(0).reverse()) one();
    return layer.children.map(({ name }) => name);
  };
  const layer = new Node();
  const slot = new Slot(layer);
  const show = (path: string) => slot.show(path, { x: 0, y: 0 });
  show('a');
  show('b');
  expect(arrive()).toEqual(['b']);
  show('c');
  expect(arrive()).toEqual(['c']);
  show('d');
  slot.clear();
  expect(arrive()).toEqual([]);
});
