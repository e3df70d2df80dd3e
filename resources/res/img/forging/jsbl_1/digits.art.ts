import { jadeMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The upper temple's digits while they roll. */
export default rollingDigits('shuzi_', 11, jadeMetal, 1);
