import { expect, it } from 'vitest';
import { ErrorCodeType } from '../../../proto/ErrorCodeType';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('pays a task and a box once, and begins anew the next day', async () => {
  const { port } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const day = async () => {
    visitor.send('TaskInfo');
    return JSON.parse((await visitor.next('TaskInfo')).TaskInfo ?? '');
  };
  expect((await day()).Task[0]).toEqual([103, 1, 0]);
  visitor.send('TaskRewardInfo', { TaskID: 103 });
  expect(await visitor.next('TaskRewardInfo')).toEqual({ TaskID: 103, Active: 10, Award: { ID: 0, Counts: 2000 } });
  for (const [TaskID, ErrorCode] of [
    [103, ErrorCodeType.Happy_Bomb_Got],
    [0, ErrorCodeType.Retry],
  ]) {
    visitor.send('TaskRewardInfo', { TaskID });
    expect(await visitor.next('OperateError')).toEqual({ ErrorCode });
  }
  visitor.send('TaskActiveInfo', { ActiveID: 1 });
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Retry });
  await direct(port, 'account', { who: 'anna', features: { dayTasks: { part: { points: 85 } } } });
  visitor.send('TaskActiveInfo', { ActiveID: 1 });
  expect(await visitor.next('TaskActiveInfo')).toEqual({ ActiveID: 1 });
  visitor.send('ActiveGiftPackReq', { ActiveValue: 80 });
  expect((await visitor.next('ActiveGiftPackReq')).Award?.Info).toHaveLength(3);
  expect(await day()).toMatchObject({ Active: 85, ActiveID: [1, 4] });
  await direct(port, 'clock', { forward: 24 * 3600 });
  expect(await day()).toMatchObject({ Active: 0, ActiveID: [] });
});
