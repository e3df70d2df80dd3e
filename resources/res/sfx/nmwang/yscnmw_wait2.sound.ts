import { bull } from '../../../../tools/sound/creatures';

/** The bull king threatens the players. */
export default bull('A2 _ _ E3 _');
