/** The prefabs that prize fish show, each with a `PrizeShow`. */
export const prizeShows = {
  /** Four rings turn over the seat. */
  wheel: 'ModuleTurnTableAni',
  /** The money tree is shaken in the middle of the screen. */
  tree: 'MoneyTreeAni',
} as const;

export type PrizeStep = keyof typeof prizeShows;

export const isPrizeStep = (step: string): step is PrizeStep => Object.hasOwn(prizeShows, step);
