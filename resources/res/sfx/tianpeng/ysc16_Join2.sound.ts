import { pig } from '../../../../tools/sound/creatures';

/** The pig marshal arrives and asks for something to eat. */
export default pig('A2 . D3 . D3 . F#3 _');
