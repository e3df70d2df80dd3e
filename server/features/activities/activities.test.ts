import { expect, it } from 'vitest';
import { Clock } from '../../Clock';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';
import { Calendar } from './calendar';

it('lets events come again and again, and at once when told', () => {
  const clock = new Clock(() => 1_800_000_000_000);
  const calendar = new Calendar(clock);
  const runs = () => calendar.current('eggs') !== undefined;
  const quarters = Array.from({ length: 96 }, () => {
    clock.forward(900_000);
    return runs();
  });
  expect(quarters.filter(Boolean)).toHaveLength(48);
  while (runs()) clock.forward(60_000);
  calendar.order('eggs', 60);
  expect(runs()).toBe(true);
  clock.forward(61_000);
  expect(runs()).toBe(false);
  clock.forward(3 * 3600_000);
  expect(runs()).toBe(true);
  calendar.order('eggs', 0);
  expect(runs()).toBe(false);
});

it('lets the beast of a season gather strength, announces it, and sends it into the sea', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile: { Cannon: 200, Score: 1e6 } });
  await direct(port, 'event', { name: 'qilin', minutes: 60 });
  await direct(port, 'event', { name: 'voyage', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  await anna.sit(102);
  expect(await anna.next('SCOpenQHSD')).toEqual({});
  expect(await anna.next('YearMonsterInfoResp')).toMatchObject({ BossLevel: 1, MaxExp: 480, IsOutYearMonster: false });
  await direct(port, 'clock', { forward: 500 });
  while (!(await anna.next('YearMonsterInfoResp')).IsOutYearMonster);
  await direct(port, 'clock', { forward: 101 });
  for (;;) {
    const { Info } = await anna.next('FishOut');
    if (Info?.KindID === 1400) break;
  }
});
