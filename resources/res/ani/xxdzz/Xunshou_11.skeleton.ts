import { firePhoenix, phoenix } from '#art/heroes/phoenix';

/** The fire phoenix. */
export default phoenix(3, firePhoenix);
