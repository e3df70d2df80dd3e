import type { TextKey } from '../../../../.cache/names';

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

/** A game that a caught fish brings its catcher. */
export interface PrizeGame {
  /** With a `PrizeWindow`. */
  readonly window: 'WinSpCardFish' | 'WinSpBlindBox' | 'WinSpAlchemyFurnace' | 'Win1FishYaoQianShu';
  /** What the others see over that seat until it is over. */
  readonly sign: string;
  readonly signLoops?: boolean;
  /** Stand below the sign. */
  readonly words?: TextKey;
}

export const prizeGames = {
  cards: { window: 'WinSpCardFish', sign: 'dakz' },
  /** What it wins is known only when the player has guessed. */
  boxes: { window: 'WinSpBlindBox', sign: 'magts' },
  furnace: { window: 'WinSpAlchemyFurnace', sign: 'dasdd', signLoops: true },
  shakes: { window: 'Win1FishYaoQianShu', sign: 'yqs', signLoops: true, words: 'game_31' },
} satisfies Record<string, PrizeGame>;

export type ShowStep = keyof typeof prizeShows;
export type GameStep = keyof typeof prizeGames;

export const isShowStep = (step: string): step is ShowStep => Object.hasOwn(prizeShows, step);
export const isGameStep = (step: string): step is GameStep => Object.hasOwn(prizeGames, step);
