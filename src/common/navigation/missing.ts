import { host } from '#engine/host/Host';
import { whenSceneRuns } from '#network/socket/whenSceneRuns';
import { alertParams } from '../windows/alertParams';
import { handOver } from './handOver';
import type { ScriptOf } from './names';
import { alertTxt, closeAlertTxt } from './overlays';
import { sceneBase } from './sceneBase';

/** Tells the player that what should have opened can't be loaded. */
export function tellMissing(): void {
  alertTxt('server_35');
  void offerIfOutdated();
  handOver();
}

/** Scenes in which the player has been asked because of a missing file. */
const asked = new WeakSet<object>();

/** A file of the content can't be had, as a picture. Many may be missing at once: each scene asks only once. */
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

/** The network isn't at fault: only the new version of the page can load it. */
function offerNewPage(): void {
  closeAlertTxt();
  const params = alertParams({ txt: 'tip_198', desc1: 'game_1357', desc1Func: () => host.restart(), close: true });
  sceneBase()?.showWin(4, 'Win3Alert', (window) => (window.getComponent('Win3Alert') as ScriptOf<'Win3Alert'> | null)?.setParams(params));
}
