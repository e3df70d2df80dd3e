import { wingedHeart } from '../../../../tools/art/effects/emblems/things';
import { prizePlate } from '../../../../tools/art/effects/prizePlate';

export default prizePlate({ emblem: wingedHeart, colour: '#8a4af0', ribbon: '#f0407a', raised: 15 });
