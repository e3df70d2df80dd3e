/*
 * Tests the loading window by what it asks for and by how long it stays. Messages and asset
 * requests are recorded in `sent` and `asked` instead of being carried out, and time passes only
 * when a test plays the manual clock. Each test starts with empty records and a new scene, to
 * which `open` adds the window.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { enterScene } from '#common/testing/scene';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { assets } from '#engine/assets/Assets';
import { Texture } from '#engine/draw/Texture';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SocketMananger } from '#network/socket/SocketMananger';
import prefab from '../../../resources/Win1/Win1Loading';
import { Win1Loading } from './Win1Loading';

let clock: ManualClock;
let sent: string[];
let asked: string[];

beforeAll(loadTables);
beforeEach(() => {
  clock = ManualClock.install();
  sent = [];
  asked = [];
  vi.spyOn(SocketMananger, 'send').mockImplementation((name) => sent.push(name));
  vi.spyOn(assets, 'request').mockImplementation(async (_kind, path) => asked.push(path) as never);
  stage.show('test', new Node());
});
afterEach(() => {
  vi.restoreAllMocks();
  stage.scene?.destroy();
});

/**
 * Sets the aim before the window joins the scene, then plays a moment so that the window has
 * started when a test looks at it.
 */
function open(aim: string): Win1Loading {
  const window = prefab.instantiate().getComponent(Win1Loading) as Win1Loading;
  window.leadTo(aim);
  stage.scene?.addChild(window.node);
  clock.play(0.1);
  return window;
}

// The whole list is compared, so a surplus request or another order fails too.
test.each([
  ['ViewLogin', ['WealthInfoResp']],
  ['ViewMain', ['WealthInfoResp', 'BackPackResp', 'Task30DayInfosResp', 'ActivityList', 'DailyRecharge', 'ArtifactResp']],
])('on the way to %s the loading window requests what is shown there', (aim, messages) => {
  open(aim);
  expect(sent).toEqual(messages);
});

// Without a room, the first request is undefined, which means that nothing was requested.
test.each([
  [{ GameName: 'by', Level: 3 }, 'res/bg/kelp'],
  [{ GameName: 'hunter', Level: 1 }, 'res/bg/reef'],
  [{ GameName: 'temple', Level: 1 }, 'res/bg/temple'],
  [null, undefined],
])('on the way to the room %j the loading window loads the picture %s first', async (room, background) => {
  GameSceneData.cacheRoomInfo(room);
  open('ViewFishing');
  // Gives pending promises a turn before the requests are examined.
  await new Promise((go) => setTimeout(go));
  expect(asked[0]).toBe(background);
  expect(asked.some((path) => path.startsWith('Game/fishuv/'))).toBe(background !== undefined);
});

test('a room is shown when its players are known and no picture is missing', async () => {
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 1 });
  const missed = vi.spyOn(Texture, 'isMissed').mockReturnValue(true);
  const window = open('ViewFishing');
  window.node.removeFromParent();
  enterScene('ViewFishing');
  window.coverNext();
  await new Promise((go) => setTimeout(go));
  // Each call moves the clock on by half a second, so the order of the calls matters.
  const stays = () => {
    clock.play(0.5);
    return window.isValid;
  };
  // The window is checked three times: before the room is ready, when it is ready but pictures are
  // missing, and when neither holds it back.
  const stood = [stays()];
  LNotificationCenter.postNotification(NotifyKey.onSceneInited);
  stood.push(stays());
  missed.mockReturnValue(false);
  expect([...stood, stays()]).toEqual([true, true, false]);
});

test('the bar moves evenly and never back, and the timer that changes the scene ends with the window', () => {
  const window = open('ViewLogin');
  const changed = vi.fn();
  window.setInterval(clock.every(100, changed));
  window.setLoadingPro(1, 1);
  clock.play(0.2);
  const part = window.pro?.progress ?? 0;
  // The bar is on its way after 0.2 seconds: it has neither jumped to the end nor stood still.
  expect(part).toBeGreaterThan(0.3);
  expect(part).toBeLessThan(0.7);
  // A lower target must leave the bar exactly where it was.
  window.setLoadingPro(0, 3000);
  clock.play(0.5);
  expect(window.pro?.progress).toBe(part);
  // Forgets the calls made while the window was open, so that only those after its end count.
  changed.mockClear();
  window.node.destroy();
  clock.play(1);
  expect(changed).not.toHaveBeenCalled();
});
