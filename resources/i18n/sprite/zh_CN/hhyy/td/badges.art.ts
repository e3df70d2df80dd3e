/*
 * Passes the two simplified Chinese badge texts to ceremonyBadges.
 */
import { ceremonyBadges } from '#art/ceremony';

export default ceremonyBadges('豪华特典', '至尊特典');
