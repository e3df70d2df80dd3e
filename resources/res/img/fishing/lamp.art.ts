import { inset } from '#art/draw';
import { disc, glasses } from '#art/hud';
import lamps from '../item/lamps.art';

/** The button of the magic lamp in the temple. */
export default { shengdeng_4: disc(glasses.call, inset(lamps.item_10179, 'lamp')) };
