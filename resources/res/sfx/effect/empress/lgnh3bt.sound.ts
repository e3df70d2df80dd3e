import { empress } from '../../../../../tools/sound/creatures';

/** The great empress mocks: a laugh behind her sleeve. */
export default empress('F#5 . D5 . F#5 . D5 . B4 _');
