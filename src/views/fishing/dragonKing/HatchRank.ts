import type { TextKey } from '#cache/names';
import { CrabRank } from '../../crabs/CrabRank';

/** The page with today's ranking by the most points from one of the dragon king's eggs, and its prizes. */
export class HatchRank extends CrabRank {
  protected override readonly ranking = 43;
  protected override readonly bestText: TextKey = 'game_475';
}
