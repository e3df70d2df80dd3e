import { bull } from '../../../../tools/art/effects/emblems/animals';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: bull, colour: '#d8641e', raised: -5 });
