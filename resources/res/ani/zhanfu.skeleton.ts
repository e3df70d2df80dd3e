import { smite } from '#art/effects/smite';
import { axe } from '#art/effects/weapons';

/** The bull king's axe splits the sea. */
export default smite({ weapon: axe, long: 236, trail: '#c88aff', force: 1.5 });
