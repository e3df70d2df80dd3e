/** The prefabs that prize fish show, each with a `PrizeShow`. */
export const prizeShows = {
  /** Four rings turn over the seat. */
  wheel: 'ModuleTurnTableAni',
  /** The money tree is shaken in the middle of the screen. */
  tree: 'MoneyTreeAni',
  chest: 'treasureChest',
  /** A reel tells the share of the Rock Star's pool. */
  pool: 'kingPool',
  /** What was in the dragon's treasure box. */
  box: 'dragonBox',
  /** A moon cake grows with its number. */
  cake: 'ModuleHuaHaoYueYuanAni',
  /** Four digits roll out what the fish was worth. */
  reel: 'ModuleFishRYVHDeadEffect',
  /** The moon lady shoots, and a multiple grows. */
  volleys: 'ModuleChangEDeadAni',
  /** A storm of explosions, and a number that grows. */
  storm: 'bossEnd',
  /** The marshal is fed, and his multiple grows. */
  feast: 'tianPeng',
  /** A hero of the temple strikes ten times for whoever has beaten him. */
  strikes: 'plotBoss',
} as const;

/** Games for the catcher: windows, each with a `PrizeWindow`. Meanwhile the others see a sign over that seat, or a show of their own. */
export const prizeGames = {
  cards: { window: 'WinSpCardFish', sign: 'dakz' },
  /** What it wins is known only when the player has guessed. */
  boxes: { window: 'WinSpBlindBox', sign: 'magts' },
  furnace: { window: 'WinSpAlchemyFurnace', sign: 'dasdd' },
  shakes: { window: 'Win1FishYaoQianShu', others: 'tree' },
} as const;

export type ShowStep = keyof typeof prizeShows;
export type GameStep = keyof typeof prizeGames;

export const isShowStep = (step: string): step is ShowStep => Object.hasOwn(prizeShows, step);
export const isGameStep = (step: string): step is GameStep => Object.hasOwn(prizeGames, step);
