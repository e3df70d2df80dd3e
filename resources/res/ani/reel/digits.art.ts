import { goldMetal } from '#art/effects/metals';
import { rollingDigits } from '#art/effects/rollingDigits';

/** The rolling digits of the reel. Each frame is shown for about 0.03 seconds. */
export default rollingDigits('shuzi_', 10, goldMetal);
