import { Ui } from '#GameUtils/ports/Ui';
import { do_login, nextPlayer } from './login';
import { SocketMananger } from './SocketMananger';
import { SocketMgrHandler } from './SocketMgrHandler';

/** For whom the last login was. */
let player = '';

/** Every way of logging in ends here, once its kind and account are stored. */
export const SocketMgrSender = {
  doConnect(): void {
    Ui.waiting(true);
    const before = player;
    player = nextPlayer();
    const isUnderWay = SocketMananger.getConnectState() && !SocketMananger.loggedIn;
    // On a slow line players tap again: a second answer would take them out of the sea that the first has led to.
    if (isUnderWay && player === before && !SocketMananger.isReconecting) return;
    // Whoever logs in by hand as somebody else begins anew, and doesn't come back to something.
    if (isUnderWay || SocketMananger.isReconecting) SocketMananger.disconnect(false);
    if (SocketMananger.getConnectState()) do_login();
    else SocketMananger.init(SocketMgrHandler.postMessage);
  },
};
