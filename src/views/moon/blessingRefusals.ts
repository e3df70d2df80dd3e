/** Why there is no blessing, or why a prize can't be chosen. */
export const blessingRefusals: Readonly<Record<number, string>> = {
  836: 'game_1237',
  837: 'game_1238',
  838: 'game_1239',
  839: 'game_1240',
  840: 'game_1241',
};
