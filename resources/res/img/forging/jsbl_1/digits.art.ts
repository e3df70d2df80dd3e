import { jadeMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The digits of the upper temple while they roll. */
export default rollingDigits('shuzi_', 11, jadeMetal, 1);
