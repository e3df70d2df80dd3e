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

  /** Whether the player is being told that the connection is lost. Until they confirm it, nothing else opens. */
  get isShowIngDisConnected(): boolean {
    return connectionLost.isShowing;
  },
};

/** Opens every window, message and scene. Each group of these functions has a file of its own. */
export const Mgr = Object.assign(members, {
  /** Called when the program starts: loads what must be able to appear without a delay. */
  getInstance(): typeof members {
    if (!started) overlays.loadOverlays();
    started = true;
    return members;
  },
});
