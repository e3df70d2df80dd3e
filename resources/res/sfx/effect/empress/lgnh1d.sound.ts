import { empress } from '../../../../../tools/sound/creatures';

/** The young empress is beaten. */
export default empress('B5 _ G5 _ E5 _ _ _');
