/*
 * Checks which taps the guide overlay lets through and what they do with and without a callback.
 * Two buttons report their names to a Page, and guide lays a copy of the first over the original.
 * A tap aimed at control therefore lands on the overlay.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows } from '#common/testing/scene';
import { Component } from '#engine/Component';
import { cloneNode } from '#engine/clone';
import { Button } from '#engine/controls/Button';
import { ClickHandler } from '#engine/controls/ClickHandler';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import Win4GuidePrefab from '../../../resources/Win4/Win4Guide';
import { Win4Guide } from './Win4Guide';

class Page extends Component {
  calls: string[] = [];
  open(_event: unknown, what: string): void {
    this.calls.push(what);
  }
}

let finger: Finger;
let page: Page;
let control: Node;
let other: Node;

beforeAll(() => loadWindows({ 'Win4/Win4Guide': Win4GuidePrefab }));
beforeEach(() => {
  finger = new Finger(ManualClock.install());
  const { node } = enterScene();
  page = node.addComponent(Page);
  [control, other] = ['control', 'other'].map((name, i) => {
    const button = new Node(name).addComponent(Button);
    button.clicks = [new ClickHandler(node, Page, 'open', name)];
    // At x = -300 and -100 with a width of 80, the buttons don't overlap, so a tap can't hit both.
    button.node.setSize(80, 80);
    button.node.setPosition(200 * i - 300, 100);
    node.addChild(button.node);
    return button.node;
  }) as [Node, Node];
});
afterEach(() => stage.scene?.destroy());

function guide(callBack?: () => void): Win4Guide {
  // The hand's target is 90 below the control's centre, and the offset of 90 lifts the copy back
  // onto the control.
  const place = control.convertToWorldSpace({ x: 0, y: -90 });
  Mgr.showWin4('Win4Guide', (window) => window.getComponent(Win4Guide)?.setWinInfo(place, cloneNode(control), { x: 0, y: 90 }, callBack));
  return Mgr.getWin4()?.getComponent(Win4Guide) as Win4Guide;
}

test('the copy covers its control and does the same when it is tapped; nothing else can be tapped', () => {
  const { node, btn, hand } = guide();
  expect(hand?.worldPosition).toEqual(control.worldPosition);
  finger.tap(other);
  finger.tap(control);
  // The cloned button still calls the Page. Without a callback btn stays inactive, so onBtnClicked
  // never runs and the window stays open.
  expect([page.calls, btn?.active, node.isValid]).toEqual([['control'], false, true]);
});

test('if the opener passes a callback, a tap calls that instead of the control', () => {
  const { node } = guide(() => page.calls.push('callback'));
  finger.tap(other);
  finger.tap(control);
  expect([page.calls, node.isValid]).toEqual([['callback'], false]);
});

test('a guide that the callback opens stays open', () => {
  const { node } = guide(() => Mgr.showWin4('Win4Guide', (window) => (window.name = 'next')));
  finger.tap(control);
  // The callback has already replaced the first guide, so onBtnClicked must not go on to close
  // anything.
  expect([node.isValid, Mgr.getWin4()?.name]).toEqual([false, 'next']);
});
