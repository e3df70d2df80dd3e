import { imp } from '../../../../tools/art/effects/emblems/animals';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: imp, colour: '#5a2a9a', ribbon: '#c81a3a', raised: 20 });
