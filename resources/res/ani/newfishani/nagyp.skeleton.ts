import { pumpkin } from '../../../../tools/art/effects/emblems/things';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: pumpkin, colour: '#6a34b8', ribbon: '#e8701a', raised: 20 });
