import type { Refusals } from '#common/page/refusals';

/** Why there is no blessing, or why a prize can't be chosen. */
export const blessingRefusals: Refusals<'CSQiFu'> = {
  unchosen: 'game_1237',
  wrongStars: 'game_1238',
  twice: 'game_1239',
  tooFew: 'game_1240',
  unknown: 'game_1241',
};
