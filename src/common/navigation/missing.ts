import { host } from '#engine/host/Host';
import type { Node } from '#engine/Node';
import { whenSceneRuns } from '#network/socket/whenSceneRuns';
import { alertParams } from '../windows/alertParams';
import { handOver } from './handOver';
import type { ScriptOf } from './names';
import { alertTxt, closeAlertTxt } from './overlays';
import { sceneBase } from './sceneBase';

/** The window that offers to reload the page. */
let offer: Node | null = null;

/** Tells the player that something can't be loaded. */
export function tellMissing(): void {
  if (!offer?.isValid) {
    alertTxt('server_35');
    void offerIfOutdated();
  }
  handOver();
}

/** The scenes in which the player was asked to reload the page. */
const asked = new WeakSet<object>();
/** Whether the server is being asked for its version. */
let isAsking = false;

/** Called when a file of the game can't be loaded. Many may be missing, so the player is asked only once in each scene. */
export function missFile(): void {
  whenSceneRuns(() => {
    const scene = sceneBase();
    if (scene && !asked.has(scene)) void offerIfOutdated();
  });
}

async function offerIfOutdated(): Promise<void> {
  if (isAsking) return;
  isAsking = true;
  const isOutdated = await host.isOutdated();
  isAsking = false;
  if (isOutdated) offerNewPage();
}

/** Asks the player to reload the page: its version is out of date, and only the new one can load the file. */
function offerNewPage(): void {
  const scene = sceneBase();
  if (scene) asked.add(scene);
  closeAlertTxt();
  const params = alertParams({ txt: 'tip_198', desc1: 'game_1357', desc1Func: () => host.restart(), close: true });
  const prepare = (window: Node) => {
    offer = window;
    (window.getComponent('Win3Alert') as ScriptOf<'Win3Alert'> | null)?.setParams(params);
  };
  // Without the question there is nothing to lose: the player hasn't come further than the login.
  scene?.showWin(4, 'Win3Alert', prepare, { gone: (end) => end === 'missing' && host.restart() });
}
