import { HatchRank } from '#views/fishing/dragonKing/HatchRank';
import { bestRanks } from '../Crab/CrabRank';

/** The points of the best eggs that were hatched today, and what they win. */
export default bestRanks(HatchRank, 732);

export { answers } from '../Crab/CrabRank';
