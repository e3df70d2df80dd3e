/** What each bonus card adds to bought gold, the best first. */
export const bonusCards = [
  [10734, 1],
  [10733, 0.8],
  [10732, 0.5],
  [10731, 0.3],
] as const;
