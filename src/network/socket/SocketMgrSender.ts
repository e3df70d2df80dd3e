import { Ui } from '#GameUtils/ports/Ui';
import { do_login, nextPlayer } from './login';
import { SocketMananger } from './SocketMananger';
import { SocketMgrHandler } from './SocketMgrHandler';

/** The player for whom the last login was started. */
let player = '';

/** Starts every login. The kind of login and the account must be stored before. */
export const SocketMgrSender = {
  doConnect(): void {
    Ui.waiting(true);
    const before = player;
    player = nextPlayer();
    const isUnderWay = SocketMananger.getConnectState() && !SocketMananger.loggedIn;
    // With a slow connection, players often tap again. A second login would throw them out of the room that they have entered with the
    // first one.
    if (isUnderWay && player === before && !SocketMananger.isReconecting) return;
    // If another player logs in, the old connection must not be restored.
    if (isUnderWay || SocketMananger.isReconecting) SocketMananger.disconnect(false);
    if (SocketMananger.getConnectState()) do_login();
    else SocketMananger.init(SocketMgrHandler.postMessage);
  },
};
