/*
 * Passes the two English badge words to the shared ceremonyBadges.
 */
import { ceremonyBadges } from '#art/ceremony';

export default ceremonyBadges('Deluxe', 'Supreme');
