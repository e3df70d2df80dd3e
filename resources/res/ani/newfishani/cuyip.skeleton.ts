import { feathers } from '../../../../tools/art/effects/emblems/things';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: feathers, colour: '#1fa08a', raised: 10 });
