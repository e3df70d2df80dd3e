/*
 * Opens the window with `fetch` replaced, so the answer's status and text come from the table of
 * cases. Good notes end up in the label, a failed answer leaves it empty, and a 404 closes the
 * window. The spy on `onCompeleteTopup` still runs the real method and counts how often the
 * closing leads there.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows } from '#common/testing/scene';
import { StepPaymentData } from '#data/StepPaymentData';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import Win1AlertUpdatePrefab from '../../../resources/Win1/Win1AlertUpdate';
import { Win1AlertUpdate } from './Win1AlertUpdate';

beforeAll(() => loadWindows({ 'Win1/Win1AlertUpdate': Win1AlertUpdatePrefab }));
afterEach(() => {
  vi.restoreAllMocks();
  stage.scene?.destroy();
});

test.each([
  [200, 'New fish!', 'New fish!', 0],
  [500, 'broken', '', 0],
  [404, 'nothing here', undefined, 1],
])('version notes with the status %i and the text "%s" leave "%s" in the window', async (status, text, shown, ends) => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(text, { status }));
  const next = vi.spyOn(StepPaymentData, 'onCompeleteTopup');
  const clock = ManualClock.install();
  enterScene();
  Mgr.showWin1('Win1AlertUpdate');
  await arrival();
  clock.play(0.1);
  // After the 404 there is no window left, so the label's text reads as undefined, as the third
  // case expects.
  const window = Mgr.getWin1()?.getComponent(Win1AlertUpdate);
  expect([window?.desLabel?.string, next.mock.calls.length]).toEqual([shown, ends]);
  if (window) expect(window.titleLabel?.string).toBe('2.1.0.12tip_228');
});
