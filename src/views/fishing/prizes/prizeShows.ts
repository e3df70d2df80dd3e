import type { TextKey } from '#cache/names';

/** The prefabs that are shown when prize fish are caught. Each has a `PrizeShow`. */
export const prizeShows = {
  /** A table with four rings beside the seat. */
  wheel: 'ModuleTurnTableAni',
  /** The money tree is shaken in the middle of the screen. */
  tree: 'MoneyTreeAni',
  chest: 'treasureChest',
  /** A reel shows the share of the Rock Star's pool. */
  pool: 'kingPool',
  /** The contents of the dragon's treasure box. */
  box: 'dragonBox',
  /** A moon cake that grows together with the number on it. */
  cake: 'ModuleHuaHaoYueYuanAni',
  /** A reel of four digits shows the multiple of the fish. */
  reel: 'ModuleFishRYVHDeadEffect',
  /** The moon lady shoots, and a multiple grows. */
  volleys: 'ModuleChangEDeadAni',
  /** A storm of explosions, and a number that grows. */
  storm: 'bossEnd',
  /** The marshal is fed, and his multiple grows. */
  feast: 'tianPeng',
  /** A hero of the temple strikes ten times for the player who has beaten him. */
  strikes: 'plotBoss',
} as const;

/** A game that a player can play after catching a certain fish. */
export interface PrizeGame {
  /** The window of the game. Its script is a `PrizeWindow`. */
  readonly window: 'WinSpCardFish' | 'WinSpBlindBox' | 'WinSpAlchemyFurnace' | 'Win1FishYaoQianShu';
  /** The animation that other players see above the seat until the game is over. */
  readonly sign: string;
  readonly signLoops?: boolean;
  /** The text below the sign. */
  readonly words?: TextKey;
}

export const prizeGames = {
  cards: { window: 'WinSpCardFish', sign: 'dakz' },
  /** The win is only known when the player has guessed. */
  boxes: { window: 'WinSpBlindBox', sign: 'magts' },
  furnace: { window: 'WinSpAlchemyFurnace', sign: 'dasdd', signLoops: true },
  shakes: { window: 'Win1FishYaoQianShu', sign: 'yqs', signLoops: true, words: 'game_31' },
} satisfies Record<string, PrizeGame>;

export type ShowStep = keyof typeof prizeShows;
export type GameStep = keyof typeof prizeGames;

export const isShowStep = (step: string): step is ShowStep => Object.hasOwn(prizeShows, step);
export const isGameStep = (step: string): step is GameStep => Object.hasOwn(prizeGames, step);
