import type { Refusals } from '#common/page/refusals';

/** The messages for the server's reasons to refuse a blessing or a chosen prize. */
export const blessingRefusals: Refusals<'CSQiFu'> = {
  unchosen: 'game_1237',
  wrongStars: 'game_1238',
  twice: 'game_1239',
  tooFew: 'game_1240',
  unknown: 'game_1241',
};
