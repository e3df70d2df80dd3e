/*
 * Compares the pictures that the side buttons and calls name with those that are drawn.
 */
import { expect, test } from 'vitest';
import { calls } from '../items/calls';
import { sideButtons } from './sideButtons';

test('every button at the sides has a picture', () => {
  const drawings = import.meta.glob<object>('../../../../resources/res/ui/room/*.art.ts', { eager: true, import: 'default' });
  const drawn = Object.values(drawings).flatMap(Object.keys);
  // Pictures chosen by a function are left out, since their names depend on the events.
  const asked = [...sideButtons, ...calls].flatMap(({ picture }) => (typeof picture === 'string' ? [picture] : []));
  expect(
    asked.filter((picture) => !drawn.includes(picture)),
    'draw them in resources/res/ui/room/',
  ).toEqual([]);
});
