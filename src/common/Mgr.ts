import { above } from '../GameUtils/above';
import { Alert } from './Alert';
import * as awards from './mgr/awards';
import * as coinBonus from './mgr/coinBonus';
import { connectionLost } from './mgr/connectionLost';
import * as features from './mgr/features';
import * as navigation from './mgr/navigation';
import * as overlays from './mgr/overlays';
import * as rooms from './mgr/rooms';
import { sceneName } from './mgr/sceneBase';
import * as tips from './mgr/tips';
import * as windows from './mgr/windows';

let started = false;

const members = {
  ...awards,
  ...coinBonus,
  ...features,
  ...navigation,
  ...overlays,
  ...rooms,
  ...tips,
  ...windows,

  /** The player is told that the connection is gone; nothing else opens until that is confirmed. */
  get isShowIngDisConnected(): boolean {
    return connectionLost.isShowing;
  },
};

/** The way to every window, message and scene. Each group stands in its own file of the folder "mgr". */
export const Mgr = Object.assign(members, {
  /** For the program's start: makes ready what must show without waiting. */
  getInstance(): typeof members {
    if (!started) overlays.loadOverlays();
    started = true;
    return members;
  },
});

above.ui = {
  scene: sceneName,
  showLogin: Mgr.showLogin,
  showMain: Mgr.showMain,
  quickGame: () => Mgr.quickGame(),
  showWin2: Mgr.showWin2,
  waiting: Mgr.waiting,
  showReconnectTip: Mgr.showReconnectTip,
  toast: Mgr.alertTxt,
  alert: Alert.alertTxt,
  disconnected: Mgr.showConnectionLost,
  ask: (txt, desc1, desc1Func, desc2) => Alert.Win3Alert({ txt, ttype: 1, desc1, desc1Func, desc2, close: true }),
  showAwards: Mgr.showWin3AlertDrop,
};
above.showWin1 = (name) => {
  const open = Mgr.getwinName().filter((other) => other !== null);
  if (open.at(-1) !== name) Mgr.showWin1(name);
};
