import { zongzi } from '../../../../tools/art/effects/emblems/things';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: zongzi, colour: '#e8a01e', ribbon: '#2f9a4a', raised: 20 });
