import { ceremonyBadges } from '../../../../../../tools/art/ceremony';

export default ceremonyBadges('豪华特典', '至尊特典');
