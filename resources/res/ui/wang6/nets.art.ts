import { burst } from '../../../../tools/art/cannons/net';

export default { ...burst(10201, 6), ...burst(10202, 6), ...burst(10203, 6), ...burst(10204, 6) };
