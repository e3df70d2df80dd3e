import { bull } from '../../../../tools/sound/creatures';

/** The bull king is beaten. */
export default bull('A3 _ F#3 _ D3 _ A2 _ _ _');
