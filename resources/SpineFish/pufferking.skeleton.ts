/*
 * Exports the shared puffer king at 0.64 of its size.
 */
import { pufferKing } from '#art/skeletons/palace/pufferKing';
import { reduced } from '#art/skeletons/reduced';

export default reduced(pufferKing, 0.64);
