import { firePhoenix, phoenix } from '../../../../tools/art/heroes/phoenix';

/** The fire phoenix. */
export default phoenix(3, firePhoenix);
