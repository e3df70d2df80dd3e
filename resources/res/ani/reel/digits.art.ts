import { goldMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The digits of the reel while they roll; 0.03 s a frame. */
export default rollingDigits('shuzi_', 10, goldMetal);
