import { empress } from '../../../../../tools/sound/creatures';

/** The proud empress mocks: a laugh behind her sleeve. */
export default empress('A5 . F#5 . A5 . F#5 . D5 _');
