import { firePhoenix, phoenix } from '#art/heroes/phoenix';

/** The fire phoenix, just hatched. */
export default phoenix(1, firePhoenix);
