/** What the client is doing. `initialize`, `isreconect` and `result` are only set by code outside of this repository. */
export enum GameState {
  unknown = 0,
  notInFishing = 1,
  initialize = 2,
  /** The player sits in a room. */
  fishing = 3,
  isreconect = 4,
  /** The server was asked to let the player leave the room. */
  isexiting = 5,
  /** A contest has ended. */
  result = 6,
}

export const gamestate = {
  curstate: GameState.unknown,
  /** `fishing` if the player has entered a room since the page was opened; otherwise null. */
  saveState: null as GameState | null,

  changeState(state: GameState): void {
    this.curstate = state;
    if (state === GameState.fishing) this.saveState = GameState.fishing;
  },

  getstate(): GameState {
    return this.curstate;
  },

  /** Whether the room's requests may be sent. */
  chkCanSendInFishing(): boolean {
    return this.curstate === GameState.fishing;
  },
};
