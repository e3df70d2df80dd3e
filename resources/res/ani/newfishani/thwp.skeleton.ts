import { blossom } from '../../../../tools/art/effects/emblems/things';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: blossom, colour: '#4ab8a0', ribbon: '#f06a9a', raised: 20 });
