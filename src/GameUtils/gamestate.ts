export enum GameState {
  unknown = 0,
  notInFishing = 1,
  initialize = 2,
  fishing = 3,
  isreconect = 4,
  isexiting = 5,
  result = 6,
}

/** Roughly what the client is doing at the moment. */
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
