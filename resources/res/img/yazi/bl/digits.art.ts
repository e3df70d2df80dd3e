import { iceMetal } from '../../../../../tools/art/effects/metals';
import { rollingDigits } from '../../../../../tools/art/effects/rollingDigits';

/** The duck's digits while they roll. */
export default rollingDigits('shuzi_', 10, iceMetal);
