import { bull } from '../../../../tools/sound/creatures';

/** The bull king arrives and wants everybody out of his way. */
export default bull('A2 _ D3 . D3 _ _');
