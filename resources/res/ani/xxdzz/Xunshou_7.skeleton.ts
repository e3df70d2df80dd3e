import { tiger } from '../../../../tools/art/heroes/tiger';

/** The white tiger as a cub. */
export default tiger(1);
