/*
 * Calls `sendFish` once a second for ten minutes, as a running contest does, and follows which
 * fish a seated player is told of.
 */
import { expect, it } from 'vitest';
import { GreatFish } from '#rules/GreatFish';
import { kinds } from '../../room/balance/tables';
import { openTable } from '../../testing/openTable';
import { sendFish } from './sendFish';

it.each([
  ['a great fish, which stays long, follows the last one', GreatFish.IcePhoenix, 5, 10],
  ['a chest comes twice a minute', GreatFish.TreasureChest, 17, 20],
])('%s, and they never fill the sea', (_what, kind, least, most) => {
  const { table, pass, sit } = openTable({ room: 104 });
  const anna = sit();
  const [about, seconds] = [[kinds.get(kind)], 600];
  let together = 0;
  const come = new Set<number>();
  for (let second = 0; second < seconds; second++) {
    sendFish(table, about, table.clock.now());
    pass(1);
    for (const { Info } of anna.hear('FishOut')) if (Info?.KindID === kind) come.add(Info.ID ?? 0);
    const seen = [...come].filter((id) => table.sea.find(id)?.isInView(table.clock.now()));
    together = Math.max(together, seen.length);
  }
  // Two may overlap, as the next can set out up to 8 seconds before the last is gone.
  expect(together).toBeLessThanOrEqual(2);
  expect(come.size).toBeGreaterThanOrEqual(least);
  // With 30 seconds between them, 600 seconds have room for 20 chests at most.
  expect(come.size).toBeLessThanOrEqual(most);
});
