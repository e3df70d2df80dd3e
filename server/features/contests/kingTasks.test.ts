import { expect, it } from 'vitest';
import { kinds } from '../../room/balance/tables';
import { table as config } from '../../tables';
import { openTable } from '../../testing/openTable';
import { kingTasks } from './kingTasks';

const best = kingTasks.flatMap(({ id, isBest, kind = 0, sends = kinds.get(kind) }) => (isBest && sends ? [[id, sends] as const] : []));

it.each(best)('sends fish for task %i that can be caught for what it asks at least', (id, sends) => {
  const { Least = 0 } = config('CfgFishask').find(({ FishTaskID }) => FishTaskID === id) ?? {};
  expect(sends.worth[1]).toBeGreaterThan(Least);
  const { table, pass, sit } = openTable({ random: () => 0 });
  const anna = sit();
  const [fish] = table.sea.send(sends, table.clock.now(), 1, 75);
  pass(12);
  table.guns.fire(anna.seat, { BulletID: [3] });
  table.guns.hit('GameCrash', anna.seat, { BulletID: 3, FishID: fish?.id });
  expect(anna.hear('GameCrash')[0]?.DeadInfo).toMatchObject([{ Score: 10 * sends.worth[0] }]);
});
