/*
 * Leads one countdown on a manual clock through showing, hiding, showing again and ending.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { Countdown } from './Countdown';

test("follows the server's clock, even while it is hidden, and reports each end once", () => {
  const clock = ManualClock.install();
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node();
  const label = node.addComponent(Label);
  const countdown = node.addComponent(Countdown);
  canvas.addChild(node);
  let ended = 0;
  // The listener starts the next countdown, which may be over already.
  const next = () => {
    ended++;
    // With no time left, `count` waits 1 second before it calls the listener again. The third call
    // starts nothing, so the number of ends stays at 3.
    if (ended < 3) countdown.count(0, next);
  };
  countdown.count(GlobalTimer.getServerTimeM() + 3605, next);
  expect(label.string).toBe('01:00:05');
  clock.play(2.5);
  expect(label.string).toMatch(/^01:00:0[23]$/);
  node.active = false;
  clock.play(3600);
  // Only 3605 - 2.5 - 3600 = 2.5 seconds are left, but the label isn't updated while the node is
  // hidden, so it keeps its old text.
  expect([label.string.slice(0, 5), ended]).toEqual(['01:00', 0]);
  node.active = true;
  expect(label.string).toMatch(/^00:00:0[23]$/);
  clock.play(10);
  expect([label.string, ended]).toEqual(['00:00:00', 3]);
});
