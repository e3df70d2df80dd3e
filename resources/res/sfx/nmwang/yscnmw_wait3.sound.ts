import { bull } from '../../../../tools/sound/creatures';

/** The bull king gets impatient. */
export default bull('D3 D3 . A3 _');
