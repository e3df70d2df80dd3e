import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal is beaten. */
export default pig('F#3 . E3 . D3 . A2 _ _ _');
