import { tiger } from '#art/heroes/tiger';

/** The white tiger, half-grown. */
export default tiger(2);
