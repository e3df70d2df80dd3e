import { bossPanels } from '#art/effects/bossPanels';
import { bossEmblem } from '#art/fishIcon';
import { fishLook } from '#art/fishLooks';

const [look, view] = fishLook(6200);

/** The panels that show what the black tortoise's strikes have won for the player who caught it. */
export default bossPanels('xwbl_', ['#2a5ab8', '#0f8a8a', '#4a3ab8'], bossEmblem(look, view));
