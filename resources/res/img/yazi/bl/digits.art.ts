import { iceMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The duck's digits while they roll. */
export default rollingDigits('shuzi_', 10, iceMetal);
