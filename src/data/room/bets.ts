/** The bets of the player's table, as the server has told of them last. */
export const bets = {
  /** 0: there are none. */
  kind: 0,
  /** Until when bets are taken, in seconds on the server's clock. */
  until: 0,
  /** The duel's window is open, and shows itself how it ends. */
  isWatched: false,
  /** For that window: the player's cannon fires by itself no more, not even when it has gone. */
  stopFire: (): void => {},
  /** Pays what the player has won in the duel, as soon as its window has shown that. */
  pay: (): void => {},
};
