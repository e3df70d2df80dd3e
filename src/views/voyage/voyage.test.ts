import { beforeAll, expect, test } from 'vitest';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { ManualClock } from '#engine/time/ManualClock';
import DaKa from '../../../resources/Win1/qhsd/ModuleQiHangShengDianDaKa';
import VoyageDeeds from '../../../resources/Win1/qhsd/VoyageDeeds';

beforeAll(async () => {
  await loadTables();
  await loadWindows();
});

test.each([
  ['a day', DaKa, 'CSQHSDSign', { Day: 2, Category: 1 }],
  ['a deed', VoyageDeeds, 'CSBYCJCompleteTask', { Id: 2 }],
] as const)('%s can be claimed if the server leaves out its state, because that is 0', (_what, page, claim, body) => {
  const clock = ManualClock.install();
  PlayerRecord.setCannon(300);
  const server = playServer({
    CSQHSDSignInfo: () => ({ Days: 2, Info: [{ Day: 2, Stage: 1 }] }),
    CSBYCJInfo: () => ({}),
    CSBYCJTaskInfo: () => ({ TaskInfo: [{ Id: 2, Value: 2 }] }),
  });
  enterScene().node.addChild(page.instantiate());
  clock.play(0.5);
  tapText('art_13', clock);
  expect(server.take()).toContainEqual([claim, body]);
});
