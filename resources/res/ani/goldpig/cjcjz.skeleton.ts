import { pig } from '#art/effects/emblems/animals';
import { standingPlate } from '#art/effects/prizePlate';

/** Shows that a player draws from the golden pigs' pool. */
export default standingPlate(
  { emblem: pig, colour: '#c8281e', ribbon: '#e0901e' },
  { zh_CN: '彩金抽取中', zh_TW: '彩金抽取中', en: 'Jackpot draw', id: 'Undian jackpot' },
  'number',
);
