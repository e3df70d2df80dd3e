import { icePhoenix, phoenix } from '../../../../tools/art/heroes/phoenix';

/** The ice phoenix. */
export default phoenix(3, icePhoenix);
