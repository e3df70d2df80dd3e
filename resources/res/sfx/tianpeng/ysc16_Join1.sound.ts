import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal arrives and wants more room. */
export default pig('D3 _ . F#3 . A3 _ _');
