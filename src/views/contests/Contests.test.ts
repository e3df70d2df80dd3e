import { expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { fishingKing } from '#data/room/contests';
import { Node } from '#engine/Node';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fakeRoom } from '../fishing/testing/fakeRoom';
import { hear } from '../fishing/testing/openRoom';
import { Contests } from './Contests';

test('the button of the fishing kings waits for the emblem of each contest, whether the player was in the last one or not', () => {
  const clock = ManualClock.install(1_800_000_000_000);
  GlobalTimer.onUpdateServerTimer({ ServerTime: clock.now() });
  const announce = vi.spyOn(Mgr, 'showWinSpecial').mockReturnValue(undefined as never);
  new Contests(
    fakeRoom({ ui: { nextEventPlace: { x: 0, y: 0 } }, high: { plates: new Node() }, low: { inTurn: (show: () => void) => show() } }),
  );
  Object.assign(fishingKing, { until: GlobalTimer.getServerTimeM() + 60, isShown: true });
  clock.pass(3600);
  hear('FishKingCompeteBeginResp', { Status: 1, LeftTime: 600, TaskID: 103 });
  expect([announce.mock.calls.length, fishingKing.isShown]).toEqual([1, false]);
});
