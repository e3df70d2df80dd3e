import { assets } from '#engine/assets/Assets';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { checkSensitive } from '#GameUtils/texts';
import { crtActivityCannon, getPaoPos, PaoWinAni } from './cannons';
import * as items from './items';
import { resPaths } from './resPaths';

const nothing = (): void => {};

/** Paths by short names, and nodes that show items, heads, cannons and wings. Whoever asks for a node adds it to a parent. */
export const Res = {
  ...resPaths,
  ...items,
  crtActivityCannon,
  getPaoPos,
  PaoWinAni,
  /** Whether the whole text is one of the forbidden words. */
  chkSensitive: checkSensitive,

  // Shells outside call these; all that they would load comes when it is asked for.
  loadSpriteSheet: nothing,
  clearSpriteSheet: nothing,
  loadAllFishRes: nothing,
  preLoadAllSound: nothing,

  /** A picture of the fishing room, which has loaded it. */
  imgFishUI(name: string): SpriteFrame | null {
    return assets.get('atlas', 'res/ui/fish_ui')?.frame(name) ?? null;
  },
};
