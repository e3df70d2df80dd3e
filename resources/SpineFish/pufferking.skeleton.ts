import { pufferKing } from '../../tools/art/skeletons/palace/pufferKing';
import { reduced } from '../../tools/art/skeletons/reduced';

export default reduced(pufferKing, 0.64);
