import type { TextKey } from '../../../../.cache/names';
import { CrabRank } from '../../crabs/CrabRank';

/** What the most points from one of the dragon king's eggs win today, and who has them. */
export class HatchRank extends CrabRank {
  protected override readonly ranking = 43;
  protected override readonly bestText: TextKey = 'game_475';
}
