import * as awards from './items/awards';
import * as coinBonus from './items/coinBonus';
import { connectionLost } from './navigation/connectionLost';
import * as features from './navigation/features';
import * as overlays from './navigation/overlays';
import * as navigation from './navigation/places';
import * as rooms from './navigation/rooms';
import * as tips from './navigation/tips';
import * as windows from './navigation/windows';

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

/** The way to every window, message and scene. Each group of them stands in a file of its own. */
export const Mgr = Object.assign(members, {
  /** For the program's start: makes ready what must show without waiting. */
  getInstance(): typeof members {
    if (!started) overlays.loadOverlays();
    started = true;
    return members;
  },
});
