import { host } from '#engine/host/Host';
import { whenSceneRuns } from '#network/socket/whenSceneRuns';
import { alertParams } from '../windows/alertParams';
import { handOver } from './handOver';
import type { ScriptOf } from './names';
import { alertTxt, closeAlertTxt } from './overlays';
import { sceneBase } from './sceneBase';

/** Tells the player that something can't be loaded. */
export function tellMissing(): void {
  alertTxt('server_35');
  void offerIfOutdated();
  handOver();
}

/** The scenes in which the player was asked to reload the page because of a missing file. */
const asked = new WeakSet<object>();

/** Called when a picture or another file of the game's content can't be loaded. Many may be missing, so each scene asks only once. */
export function missFile(): void {
  whenSceneRuns(() => {
    const scene = sceneBase();
    if (!scene || asked.has(scene)) return;
    asked.add(scene);
    void offerIfOutdated();
  });
}

async function offerIfOutdated(): Promise<void> {
  if (await host.isOutdated()) offerNewPage();
}

/** Asks the player to reload the page: its version is out of date, and only the new one can load the file. */
function offerNewPage(): void {
  closeAlertTxt();
  const params = alertParams({ txt: 'tip_198', desc1: 'game_1357', desc1Func: () => host.restart(), close: true });
  sceneBase()?.showWin(4, 'Win3Alert', (window) => (window.getComponent('Win3Alert') as ScriptOf<'Win3Alert'> | null)?.setParams(params));
}
