import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal goes down. */
export default pig('F#3 . E3 . D3 . A2 _ _ _');
