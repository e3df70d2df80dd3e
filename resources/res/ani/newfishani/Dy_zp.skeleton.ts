import { anchor } from '../../../../tools/art/effects/emblems/things';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: anchor, colour: '#1a6ad0', raised: 15 });
