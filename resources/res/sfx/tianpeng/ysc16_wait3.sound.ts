import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal snorts. */
export default pig('D3 . D3 F#3');
