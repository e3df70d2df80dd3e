import { HatchRank } from '#views/fishing/dragonKing/HatchRank';
import { bestRanks } from '../Crab/CrabRank';

/** The players who have hatched the best eggs today, and what they win. */
export default bestRanks(HatchRank, 732);

export { answers } from '../Crab/CrabRank';
