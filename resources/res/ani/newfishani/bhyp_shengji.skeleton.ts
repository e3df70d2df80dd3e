import { tigerKing } from '../../../../tools/art/effects/emblems/animals';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: tigerKing, colour: '#a82ae0', ribbon: '#e0901e', raised: 5 });
