import { burst } from '../../../../tools/art/cannons/net';

export default { ...burst(10205, 6), ...burst(10206, 6), ...burst(10207, 6), ...burst(10208, 6) };
