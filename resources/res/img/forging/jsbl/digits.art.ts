import { goldMetal } from '../../../../../tools/art/effects/metals';
import { rollingDigits } from '../../../../../tools/art/effects/rollingDigits';

/** The temple's digits while they roll. */
export default rollingDigits('shuzi_', 11, goldMetal, 1);
