import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal gives up. */
export default pig('A3 . F#3 . E3 . D3 _ _ A2 _ _ _');
