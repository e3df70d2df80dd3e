import { expect, test } from 'vitest';
import cannons from '../resources/config/CfgCannonAndWing.json';
import fish from '../resources/config/CfgFish.json';
import items from '../resources/config/CfgItem.json';
import { GreatFish } from './GreatFish';
import { ItemId } from './ItemId';

test('every item and fish that has a name in the code exists in the tables', () => {
  const numbers = (names: object) => Object.values(names).filter((one) => typeof one === 'number');
  // The second barrel has no row of its own, because it belongs to the plain cannon.
  const known = new Set<number>([ItemId.DoubleBarrel, ...items.map(({ ID }) => ID), ...cannons.map(({ ItemId }) => ItemId)]);
  const kinds = new Set(fish.map(({ kindId }) => kindId));
  expect([numbers(ItemId).filter((id) => !known.has(id)), numbers(GreatFish).filter((kind) => !kinds.has(kind))]).toEqual([[], []]);
});
