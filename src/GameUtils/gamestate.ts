export enum GameState {
  unknown = 0,
  notInFishing = 1,
  initialize = 2,
  fishing = 3,
  isreconect = 4,
  isexiting = 5,
  result = 6,
}

/** The client's coarse state. */
export const gamestate = {
  curstate: GameState.unknown,
  /** `fishing` once a room has been entered in this run. */
  saveState: null as GameState | null,

  changeState(state: GameState): void {
    this.curstate = state;
    if (state === GameState.fishing) this.saveState = GameState.fishing;
  },

  getstate(): GameState {
    return this.curstate;
  },

  /** Requests of the room go out only then. */
  chkCanSendInFishing(): boolean {
    return this.curstate === GameState.fishing;
  },
};
