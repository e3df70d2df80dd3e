import { bull } from '../../../../tools/sound/creatures';

/** The bull king arrives and asks who dares to fight him. */
export default bull('D3 _ A3 _ _ _');
