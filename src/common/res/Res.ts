import { assets } from '#engine/assets/Assets';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { checkSensitive } from '#GameUtils/texts';
import { crtActivityCannon, getPaoPos, PaoWinAni } from './cannons';
import * as items from './items';
import { resPaths } from './resPaths';

const nothing = (): void => {};

/** Paths by short names, and functions that create nodes for items, players' pictures, cannons and wings. The caller adds the nodes. */
export const Res = {
  ...resPaths,
  ...items,
  crtActivityCannon,
  getPaoPos,
  PaoWinAni,
  /** Whether the whole text is one of the forbidden words. */
  chkSensitive: checkSensitive,

  // Shells outside of this repository call these functions. They do nothing, because everything loads when it is needed.
  loadSpriteSheet: nothing,
  clearSpriteSheet: nothing,
  loadAllFishRes: nothing,
  preLoadAllSound: nothing,

  /** A picture of the fishing room. It is available as soon as the room has loaded. */
  imgFishUI(name: string): SpriteFrame | null {
    return assets.get('atlas', 'res/ui/fish_ui')?.frame(name) ?? null;
  },
};
