import { fireMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The koi's digits while they roll. */
export default rollingDigits('shuzi-animation_', 12, fireMetal);
