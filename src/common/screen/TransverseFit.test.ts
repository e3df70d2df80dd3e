/*
 * Follows nodes at the edges through a turn of the device and a change of the window's size. The
 * clock is a manual one, so the delay after a turn can be checked exactly.
 */
import { expect, test } from 'vitest';
import { Widget } from '#engine/controls/Widget';
import { host, type NoHost } from '#engine/host/Host';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { FitManager } from './FitManager';
import { TransverseFit } from './TransverseFit';

test('nodes at an edge stay away from whatever covers it, even after the screen was turned', () => {
  const clock = ManualClock.install();
  FitManager.init();
  FitManager.init();
  const page = host as NoHost;
  stage.resize(1000, 500);
  const canvas = new Node();
  stage.show('test', canvas);
  const place = (distances: Partial<Widget>, fits: Partial<TransverseFit>) => {
    const node = new Node();
    Object.assign(node.addComponent(TransverseFit), fits);
    // The distances must be set before the node joins the canvas, because TransverseFit remembers
    // them when it loads.
    Object.assign(node.getComponent(Widget) as Widget, distances);
    canvas.addChild(node);
    return node;
  };
  page.safeArea = { left: 40, right: 0, top: 0, bottom: 20 };
  const left = place({ left: 10 }, { leftFit: true });
  const right = place({ right: 10 }, { rightFit: true });
  const fixed = place({ left: 10 }, {});
  const hidden = place({ left: 10 }, { leftFit: true });
  hidden.active = false;
  // The covered 20 pixels are 30 units. The larger distance wins, so 8 becomes 30 and 70 stays.
  const low = [8, 70].map((bottom) => place({ bottom }, {}).y);
  // The screen is 1500 units wide and 750 high, and its middle is at 0.
  expect(low).toEqual([-345, -305]);
  const places = () => [left, right, fixed, hidden].map((node) => node.x);
  // One pixel is 1.5 units, so 40 pixels add 60 to the left distance: -750 + 10 + 60 is -680.
  expect(places()).toEqual([-680, 740, -740, -680]);

  page.safeArea = { left: 0, right: 40, top: 0, bottom: 0 };
  page.events.emit('turn');
  clock.pass(0.24);
  expect(places()).toEqual([-680, 740, -740, -680]);
  clock.pass(0.02);
  expect(places()).toEqual([-740, 680, -740, -740]);

  // The browser now shows its bars. The game lies between them, and nothing covers its edges.
  page.safeArea = { left: 0, right: 0, top: 0, bottom: 0 };
  stage.resize(900, 450);
  stage.resize(900, 500);
  // The screen is now 1350 units wide, so its edge is at 675. No turn was reported; the new size
  // alone causes this.
  expect(right.x).toBe(665);
  stage.scene?.destroy();
});
