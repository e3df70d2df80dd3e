import { duck } from '../../../../tools/art/effects/emblems/animals';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: duck, colour: '#3ab0f0', ribbon: '#f08a1e', raised: 15 });
