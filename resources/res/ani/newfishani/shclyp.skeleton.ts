import { dragon } from '../../../../tools/art/effects/emblems/animals';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: dragon, colour: '#d8461e', ribbon: '#1a9a8a', raised: 15 });
