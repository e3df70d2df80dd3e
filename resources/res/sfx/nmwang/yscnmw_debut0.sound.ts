import { bull } from '../../../../tools/sound/creatures';

/** The bull king arrives: who dares? */
export default bull('D3 _ A3 _ _ _');
