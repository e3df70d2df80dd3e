/*
 * Plays an hour against a fake server, in simulated time, to find lost connections and scenes that
 * stay in memory. After the login, each round opens a window, notes the current scene weakly and
 * enters the main scene again. At the end the garbage is collected, and the noted scenes must be
 * gone.
 */
import '../wiring';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows } from '#common/testing/scene';
import type { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { FakeServer } from '#network/testing/FakeServer';
import ViewMain from '../../resources/scene/ViewMain';
import Win1Loading from '../../resources/Win1/Win1Loading';
import Win1Setting from '../../resources/Win1/Win1Setting';

for (const method of ['debug', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});
// Requests get an empty JSON object, so the test needs no network.
vi.stubGlobal('fetch', async () => new Response('{}'));

// The flag has an effect only on contexts created after it. That's why `gc` is fetched from a new
// one.
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

test('after an hour of play the connection still stands, and the scenes that were left are no longer in memory', async () => {
  // The test's content has few pictures, and the missing ones would be reported.
  reportErrorsTo(() => {});
  const prefabs = { 'scene/ViewMain': ViewMain, 'Win1/Win1Loading': Win1Loading, 'Win1/Win1Setting': Win1Setting };
  await loadWindows(prefabs);
  const clock = ManualClock.install();
  const server = new FakeServer();
  /** Plays for some seconds and lets everything that is loaded meanwhile arrive. */
  const play = async (seconds: number) => {
    // Loading doesn't follow the manual clock, so each simulated second first waits for what has
    // been requested.
    for (let second = 0; second < seconds; second++) {
      await arrival();
      clock.play(1, 10);
    }
  };

  enterScene('ViewLogin');
  SocketMgrSender.doConnect();
  // The login takes several steps, so time is played second by second until the main scene is
  // there.
  await vi.waitFor(async () => {
    await play(1);
    expect(stage.scene?.name).toBe('ViewMain');
  }, 10_000);
  // Weak references, because ordinary ones would themselves keep the scenes in memory.
  const left: WeakRef<Node>[] = [];
  for (let minute = 0; minute < 60; minute++) {
    expect([stage.scene?.name, server.hasPlayer]).toEqual(['ViewMain', true]);
    Mgr.showWin1('Win1Setting');
    await play(1);
    left.push(new WeakRef(stage.scene?.getChildByName('Canvas') as Node));
    Mgr.showMain();
    await play(5);
    // 1 + 5 + 54 seconds make up the minute.
    clock.pass(54);
    server.heard.length = 0;
  }
  // A single socket proves that the connection was never replaced by a new one.
  expect([server.sockets.length, SocketMananger.loggedIn]).toEqual([1, true]);
  await arrival();
  // Of the 60 scenes noted, the first 58 must be gone.
  collectGarbage();
  // The last two scenes may still be referenced.
  expect(left.slice(0, -2).filter((scene) => scene.deref()).length).toBe(0);
});
