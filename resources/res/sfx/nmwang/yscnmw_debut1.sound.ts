import { bull } from '../../../../tools/sound/creatures';

/** The bull king arrives: out of my way! */
export default bull('A2 _ D3 . D3 _ _');
