import { expect, it } from 'vitest';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('takes the price of a hunt, gives what its shells hold, and tells others of the rarest find', async () => {
  const { port } = await startTestServer({ director: true });
  const [anna, bo] = [await Visitor.enter(port, 'anna'), await Visitor.enter(port, 'bo')];
  const hunt = async (SeekCount: number) => anna.send('PalaceSeek', { SeekCount });
  hunt(1);
  await anna.next('OperateError');
  await direct(port, 'account', { who: 'anna', profile: { Score: 1_000_000 } });
  hunt(7);
  await anna.next('OperateError');
  hunt(10);
  const { AwardMessage, Score } = await anna.next('PalaceSeek');
  expect(AwardMessage).toHaveLength(10);
  const gold = AwardMessage.flatMap(({ Award }) => Award?.Info ?? []).reduce((sum, { ID, Counts = 0 }) => sum + (ID === 0 ? Counts : 0), 0);
  expect(Score).toBe(gold);
  expect((await bo.next('PalaceInfo')).Item).toHaveLength(1);
  anna.send('PalaceLastRecord');
  expect((await anna.next('PalaceLastRecord')).RecordData).toHaveLength(10);
});
