import { ceremonyBadges } from '../../../../../../tools/art/ceremony';

export default ceremonyBadges('Mewah', 'Agung');
