import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal arrives and tells everybody to make room. */
export default pig('D3 _ . F#3 . A3 _ _');
