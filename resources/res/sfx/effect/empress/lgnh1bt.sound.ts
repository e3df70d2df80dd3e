import { empress } from '../../../../../tools/sound/creatures';

/** The young empress mocks: a laugh behind her sleeve. */
export default empress('B5 . G5 . B5 . G5 . E5 _');
