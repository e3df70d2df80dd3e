import { isFirstLoginToday } from '#GameUtils/isFirstLoginToday';
import * as days from './utilFunc/days';
import * as decorations from './utilFunc/decorations';
import { checkGameJumpState, gameJump, jump, lobbyAction } from './utilFunc/jump';
import * as numbers from './utilFunc/numbers';
import { ParticlePathFun } from './utilFunc/orbits';
import * as phoneBill from './utilFunc/phoneBill';
import * as rolls from './utilFunc/rolls';

/** Jumps, and what many screens need to show numbers, days and small decorations. Each group stands in its own file of the folder "utilFunc". */
export const UtilFunc = {
  ...days,
  ...decorations,
  ...numbers,
  ...phoneBill,
  ...rolls,
  ParticlePathFun,
  checkGameJumpState,
  gameJump,
  isFirstLoginToday,
  jump,

  /** What the lobby does once when it opens: it calls this, and sets it to null first. */
  get EnterMainFunc(): (() => void) | null {
    return lobbyAction.pending;
  },
  set EnterMainFunc(action: (() => void) | null) {
    lobbyAction.pending = action;
  },
};
