import * as awards from './mgr/awards';
import * as coinBonus from './mgr/coinBonus';
import { connectionLost } from './mgr/connectionLost';
import * as features from './mgr/features';
import * as navigation from './mgr/navigation';
import * as overlays from './mgr/overlays';
import * as rooms from './mgr/rooms';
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
