/*
 * Checks how long the room holds back windows that the player hasn't asked for. Each test opens
 * its own room, holds something with `turns`, moves the manual clock and then ends the hold. What
 * could be seen at each moment is collected in `seen` and compared at the end, or a mock shows
 * that nothing opened.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene } from '#common/testing/scene';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import Win1JingXiLB from '../../../../resources/Win1/Win1JingXiLB';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';

beforeAll(async () => {
  // The pictures are missing in this test.
  reportErrorsTo(() => {});
  await prepareRooms({ 'Win1/Win1JingXiLB': Win1JingXiLB });
});
afterAll(() => stage.scene?.destroy());

test("the day’s surprise opens once, when none of the player's wins is being shown any more", async () => {
  const { room, clock } = openRoom({ Level: 3 });
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  hear('LongnvSurpriseGiftResp', { IsActive: true, LeftSeconds: 600 });
  const win = new Node();
  room.node.addChild(win);
  // Must come after `sitDown`, because the player's chair is looked up during this call.
  room.room.turns.holdWinsFor(win);
  const seen: unknown[] = [];
  const look = async () => {
    await playOn(clock, 5, 30);
    seen.push(Mgr.getWin1()?.name);
  };
  for (let plates = 0; plates < 2; plates++) {
    LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);
    await look();
  }
  win.destroy();
  await look();
  // If the second notification had queued another opening, it would show up after this.
  Mgr.closeWin1();
  await look();
  expect(seen).toEqual([undefined, undefined, 'Win1JingXiLB', undefined]);
});

test('windows still wait for a show when the page was hidden for long, and for a calm moment after that', () => {
  const { room, clock } = openRoom();
  const { turns } = room.room;
  const show = new Node();
  room.node.addChild(show);
  turns.holdWindowsFor(show);
  const opens = vi.fn();
  turns.whenCalm(opens);
  const seen: number[] = [];
  const look = (seconds: number) => {
    // This is far longer than the 90 seconds after which a show stops holding others. But
    // `loop.time` stands still meanwhile, so only the played seconds count towards them.
    clock.pass(600);
    clock.play(seconds);
    seen.push(opens.mock.calls.length);
  };
  look(5);
  show.destroy();
  look(1);
  look(3);
  expect(seen).toEqual([0, 0, 1]);
});

test('a window that waits in the room never opens in the lobby, even if a show of the room only ends there', () => {
  const { room, clock } = openRoom();
  const { turns } = room.room;
  const [show, opens] = [{}, vi.fn()];
  // `end` only checks the queue if the show was registered before. Without this line, the call in
  // the lobby would do nothing and prove nothing.
  turns.begin('greatWin', show);
  turns.whenCalm(opens);
  enterScene();
  clock.play(5);
  turns.end('greatWin', show);
  expect(opens).not.toHaveBeenCalled();
});
