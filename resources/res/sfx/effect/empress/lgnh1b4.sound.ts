import { empress } from '../../../../../tools/sound/creatures';

/** The young empress says: "My guards are many." */
export default empress('E5 _ D5 E5 _');
