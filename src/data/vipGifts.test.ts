/*
 * Turns bare buy states into packs and checks their order and the state shown.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadTables } from './testing/content';
import { flashPacks } from './vipGifts';

beforeAll(loadTables);

/**
 * IDs count up from 8051, so the first state belongs to level 1, the second to level 2.
 */
const listed = (states: number[]) =>
  flashPacks(states.map((BuyState, i) => ({ GoodsID: 8051 + i, BuyState }))).map(({ level, state }) => `${level} ${state}`);

test('VIP packs on sale come first, and those that were bought come last', () => {
  expect(listed([2, 0, 1, 0])).toEqual(['3 sale', '2 locked', '4 locked', '1 bought']);
  // Nothing is on sale here, so the first pack listed is offered although its state is locked.
  expect(listed([0, 0])).toEqual(['1 sale', '2 locked']);
  expect(listed([2, 2])).toEqual(['1 bought', '2 bought']);
  // An ID outside the VIP offers is dropped.
  expect(flashPacks([{ GoodsID: 7001, BuyState: 1 }])).toEqual([]);
});
