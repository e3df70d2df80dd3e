/*
 * Checks that just one story plays at a time in a window, and that its tabs and cross are disabled
 * meanwhile. Both pages lie under the same tabs, so `Story` finds the same window for them. A
 * story stays open until the test calls `finish`; awaiting `arrival` then lets the `finally` in
 * `Story.play` run.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Button } from '#engine/controls/Button';
import { Node } from '#engine/Node';
import { reportErrorsTo, Told } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { Pages } from '../forms/Pages';
import { arrival } from '../testing/content';
import { enterScene, loadWindows } from '../testing/scene';
import { WinBase } from '../windows/WinBase';
import { PageBase } from './PageBase';

class Window extends WinBase {}
class Page extends PageBase {
  begun = 0;
  /** Ends the story that plays. */
  finish = (_error?: Error) => {};
  /**
   * Only a story that really begins raises `begun` and replaces `finish`, so a call that is turned
   * away leaves the playing story under control.
   */
  draw(): void {
    this.plays(async () => {
      this.begun++;
      await new Promise<void>((done, fail) => {
        this.finish = (error) => (error ? fail(error) : done());
      });
    });
  }
}

let clock: ManualClock;
let cross: Node;
let tabs: Pages;
let page: Page;
let other: Page;
const errors: unknown[] = [];

beforeEach(async () => {
  await loadWindows();
  clock = ManualClock.install();
  errors.length = 0;
  reportErrorsTo((error) => errors.push(error));
  enterScene();
  const window = new Node().addComponent(Window).node;
  cross = new Node('closeBtn').addComponent(Button).node;
  tabs = Object.assign(new Node().addComponent(Pages), { tab: new Node(), place: new Node() });
  for (const child of [cross, tabs.node]) window.addChild(child);
  [page, other] = [0, 1].map(() => new Node().addComponent(Page)) as [Page, Page];
  for (const { node } of [page, other]) tabs.node.addChild(node);
  stage.scene?.addChild(window);
  clock.play(1);
});
afterEach(() => stage.scene?.destroy());

const isFree = () => cross.active && !tabs.isResting;

test.each([
  ['its end', () => page.finish()],
  ['a refusal', () => page.finish(new Told('no'))],
  ['the destruction of its page', () => page.node.destroy()],
])('only one story plays at a time, and tabs and cross are disabled until %s', async (_, end) => {
  // The second call on `page` is stopped by its own unfinished story, the call on `other` by the
  // entry for the window they share.
  for (const one of [page, page, other]) one.draw();
  expect([page.begun, other.begun, isFree()]).toEqual([1, 0, false]);
  end();
  await arrival();
  other.draw();
  expect([other.begun, isFree(), errors]).toEqual([1, false, []]);
  other.finish();
  await arrival();
  expect(isFree()).toBe(true);
});

test('the story of a hidden page blocks nothing, and goes on when the page is shown again', async () => {
  page.draw();
  page.node.active = false;
  expect(isFree()).toBe(true);
  other.draw();
  expect([other.begun, isFree()]).toEqual([1, false]);
  other.finish();
  await arrival();
  // Showing the page puts its paused story back into the map of playing ones and disables the tabs
  // and the cross again. So neither `draw` below may begin a story, and both counts stay at 1.
  page.node.active = true;
  for (const one of [page, other]) one.draw();
  expect([page.begun, other.begun, isFree()]).toEqual([1, 1, false]);
  page.finish();
  await arrival();
  expect(isFree()).toBe(true);
});
