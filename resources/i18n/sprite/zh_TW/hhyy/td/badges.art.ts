/*
 * Passes the two traditional Chinese badge texts to ceremonyBadges.
 */
import { ceremonyBadges } from '#art/ceremony';

export default ceremonyBadges('豪華特典', '至尊特典');
