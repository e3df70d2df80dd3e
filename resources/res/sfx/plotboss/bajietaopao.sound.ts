import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal runs away. */
export default pig('D3 . F#3 . D3 . F#3 . A3 A3 . A3 A3');
