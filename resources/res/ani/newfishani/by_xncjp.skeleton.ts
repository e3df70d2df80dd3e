import { lantern } from '../../../../tools/art/effects/emblems/things';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: lantern, colour: '#f0a01e', raised: 10 });
