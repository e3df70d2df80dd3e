import { burst } from '../../../../tools/art/cannons/net';

export default { ...burst(6, 6, 150), ...burst(7, 6, 150), ...burst(8, 7, 150) };
