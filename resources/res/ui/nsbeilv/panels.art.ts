import { bossPanels } from '#art/effects/bossPanels';
import { bossEmblem } from '#art/fishIcon';
import { fishLook } from '#art/fishLooks';

const [look, view] = fishLook(1400);

/** The panels that show what the year beast's strikes have won for the player who caught it. */
export default bossPanels('nsbl_', ['#1f8a6a', '#c8302a', '#7a2ac8'], bossEmblem(look, view));
