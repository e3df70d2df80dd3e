/*
 * Passes the two Indonesian badge words to the shared ceremonyBadges.
 */
import { ceremonyBadges } from '#art/ceremony';

export default ceremonyBadges('Mewah', 'Agung');
