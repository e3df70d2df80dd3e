import { bull } from '../../../../tools/sound/creatures';

/** The bull king arrives and tells everybody to get out of his way. */
export default bull('A2 _ D3 . D3 _ _');
