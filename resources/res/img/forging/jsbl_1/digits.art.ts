import { jadeMetal } from '../../../../../tools/art/effects/metals';
import { rollingDigits } from '../../../../../tools/art/effects/rollingDigits';

/** The upper temple's digits while they roll. */
export default rollingDigits('shuzi_', 11, jadeMetal, 1);
