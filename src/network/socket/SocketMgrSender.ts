import { Ui } from '#GameUtils/ports/Ui';
import { do_login } from './login';
import { SocketMananger } from './SocketMananger';
import { SocketMgrHandler } from './SocketMgrHandler';

/** Every way of logging in ends here, once its kind and account are stored. */
export const SocketMgrSender = {
  doConnect(): void {
    Ui.waiting(true);
    // Whoever logs in by hand begins anew, and doesn't come back to something.
    if (SocketMananger.isReconecting) SocketMananger.disconnect(false);
    if (SocketMananger.getConnectState()) do_login();
    else SocketMananger.init(SocketMgrHandler.postMessage);
  },
};
