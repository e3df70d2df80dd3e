import { burst } from '../../../../tools/art/cannons/net';

export default { ...burst(10209, 6), ...burst(10210, 6), ...burst(10223, 6), ...burst(10230, 6) };
