import { fireMetal } from '../../../../../tools/art/effects/metals';
import { rollingDigits } from '../../../../../tools/art/effects/rollingDigits';

/** The koi's digits while they roll. */
export default rollingDigits('shuzi-animation_', 12, fireMetal);
