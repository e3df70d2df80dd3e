/** The bets at the player's table, as the server has last sent them. */
export const bets = {
  /** The kind of bets, or 0 if there are none. */
  kind: 0,
  /** Until when players can bet, in seconds on the server's clock. */
  until: 0,
  /** Whether the duel's window is open. It then shows the result itself. */
  isWatched: false,
  /** Called by the duel's window: stops the automatic fire of the player's cannon, also for the time after the window has closed. */
  stopFire: (): void => {},
  /** Pays what the player has won in the duel. Called as soon as the window has shown it. */
  pay: (): void => {},
};
