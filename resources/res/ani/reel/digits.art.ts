import { goldMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The rolling digits of the reel, with 0.03 seconds for each frame. */
export default rollingDigits('shuzi_', 10, goldMetal);
