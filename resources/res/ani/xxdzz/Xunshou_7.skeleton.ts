import { tiger } from '#art/heroes/tiger';

/** The white tiger as a cub. */
export default tiger(1);
