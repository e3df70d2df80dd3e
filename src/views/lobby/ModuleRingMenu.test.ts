/*
 * Plays touches on the real ring prefab under a hand-driven clock and checks which gate ends up in
 * front and which rooms are entered. Each test gets a new clock, player and menu, and
 * `Mgr.enterRoom` is replaced so that it only records the level. The helpers let a second pass
 * after each gesture, so the ring is read after it has turned.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { loadTables } from '#data/testing/content';
import { UserData } from '#data/UserData';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { touches } from '#engine/touch/Touches';
import prefab from '../../../resources/Prefabs/hall/ring';
import { ModuleRingMenu } from './ModuleRingMenu';

let clock: ManualClock;
let menu: ModuleRingMenu;
let entered: unknown[];

beforeAll(loadTables);
beforeEach(() => {
  clock = ManualClock.install();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  entered = [];
  vi.spyOn(Mgr, 'enterRoom').mockImplementation((_kind, level) => {
    entered.push(level);
    return true;
  });
  // Has to be set before the menu joins the scene, since `onLoad` picks the front gate from cannon
  // and score.
  UserData.replace({ UserID: 1, Cannon: 1000, Score: 500_000, PropInfo: [], CrabProp: [] });
  const scene = new Node();
  stage.show('test', scene);
  menu = prefab.instantiate().getComponent(ModuleRingMenu) as ModuleRingMenu;
  scene.addChild(menu.node);
  clock.play(1);
});

const front = () => menu.places.reduce((best, place, i) => (place.scale > (menu.places[best]?.scale ?? 0) ? i : best), 0) + 1;
const middleOf = (level: number) => (menu.places[level - 1] as Node).convertToWorldSpace({ x: 0, y: 30 });
const tap = (level: number) => {
  const { x, y } = middleOf(level);
  touches.start(1, x, y);
  touches.end(1, x, y);
  clock.play(1);
};
/**
 * Starts on the front gate, where a mere tap would enter the room.
 */
const swipe = (way: number) => {
  const { x, y } = middleOf(front());
  touches.start(1, x, y);
  for (const part of [0.3, 0.7, 1]) touches.move(1, x + way * part, y);
  touches.end(1, x + way, y);
  clock.play(1);
};

test('the ring begins with the highest open room; a tap brings a gate to the front, and the next one enters it; a swipe only turns the ring by one', () => {
  expect(front()).toBe(3);
  tap(4);
  expect([front(), entered]).toEqual([4, []]);
  // The ring is closed: one turn past gate 4 brings gate 1, and two turns back lead over 4 to 3.
  swipe(-120);
  expect([front(), entered]).toEqual([1, []]);
  swipe(120);
  swipe(120);
  expect([front(), entered]).toEqual([3, []]);
  tap(3);
  expect(entered).toEqual([3]);
  expect(menu.places.map(({ active }) => active)).toEqual([false, true, true, true]);
});

test('if the next match is more than an hour away, the countdown shows hours, too', () => {
  const reads = [8, 9].map((hour) => {
    // At 8:10 a match at 9:30 is 1:20:00 away; the second played next makes it 01:19:59.
    clock.pass((new Date(2026, 0, 2, hour, 10).getTime() - clock.now()) / 1000);
    clock.play(1);
    return menu.contest.string;
  });
  expect(reads).toEqual([expect.stringMatching(/ 01:19:5\d$/), expect.stringMatching(/ 19:5\d$/)]);
});
