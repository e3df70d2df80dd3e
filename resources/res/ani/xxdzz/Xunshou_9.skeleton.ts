import { icePhoenix, phoenix } from '#art/heroes/phoenix';

/** The ice phoenix, half-grown. */
export default phoenix(2, icePhoenix);
