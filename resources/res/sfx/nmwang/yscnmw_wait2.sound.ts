import { bull } from '../../../../tools/sound/creatures';

/** The bull king threatens. */
export default bull('A2 _ _ E3 _');
