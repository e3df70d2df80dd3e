import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal arrives: is there anything to eat? */
export default pig('A2 . D3 . D3 . F#3 _');
