import { bull } from '../../../../tools/sound/creatures';

/** The bull king laughs. */
export default bull('D3 . E3 . D3 . A2 _');
