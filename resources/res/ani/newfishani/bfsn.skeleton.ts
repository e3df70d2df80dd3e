import { bull } from '#art/effects/emblems/animals';
import { standingPlate } from '#art/effects/prizePlate';

/** The plate that shows what the divine bull has paid. The room writes the number 40 below its middle. */
export default standingPlate(
  { emblem: bull, colour: '#e0901e', ribbon: '#c8281e', raised: 22 },
  { zh_CN: '福瑞神牛', zh_TW: '福瑞神牛', en: 'Divine Bull', id: 'Banteng Dewa' },
);
