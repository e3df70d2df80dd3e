import { icePhoenix, phoenix } from '../../../../tools/art/heroes/phoenix';

/** The ice phoenix, half-grown. */
export default phoenix(2, icePhoenix);
