import { goldMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The temple's digits while they roll. */
export default rollingDigits('shuzi_', 11, goldMetal, 1);
