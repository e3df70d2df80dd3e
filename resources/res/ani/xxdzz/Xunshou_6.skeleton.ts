import { icePhoenix, phoenix } from '#art/heroes/phoenix';

/** The ice phoenix, just hatched. */
export default phoenix(1, icePhoenix);
