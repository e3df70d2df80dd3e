import { fox } from '../../../../tools/art/effects/emblems/animals';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: fox, colour: '#c82a4a', ribbon: '#7a2ad0', raised: -5 });
