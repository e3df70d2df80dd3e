import { host } from '#engine/host/Host';
import { alertParams } from '../windows/alertParams';
import { handOver } from './handOver';
import type { ScriptOf } from './names';
import { alertTxt, closeAlertTxt } from './overlays';
import { sceneBase } from './sceneBase';

/** Tells the player that what should have opened can't be loaded. */
export function tellMissing(): void {
  alertTxt('server_35');
  void host.isOutdated().then((isOutdated) => isOutdated && offerNewPage());
  handOver();
}

/** The network isn't at fault: only the new version of the page can load it. */
function offerNewPage(): void {
  closeAlertTxt();
  const params = alertParams({ txt: 'tip_198', desc1: 'game_1357', desc1Func: () => host.restart(), close: true });
  sceneBase()?.showWin(4, 'Win3Alert', (window) => (window.getComponent('Win3Alert') as ScriptOf<'Win3Alert'> | null)?.setParams(params));
}
