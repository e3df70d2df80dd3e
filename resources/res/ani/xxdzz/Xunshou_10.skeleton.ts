import { firePhoenix, phoenix } from '#art/heroes/phoenix';

/** The fire phoenix, half-grown. */
export default phoenix(2, firePhoenix);
