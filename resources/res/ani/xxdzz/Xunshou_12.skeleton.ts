import { icePhoenix, phoenix } from '#art/heroes/phoenix';

/** The ice phoenix. */
export default phoenix(3, icePhoenix);
