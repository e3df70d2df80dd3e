import { isFirstLoginToday } from '#data/isFirstLoginToday';
import * as phoneBill from '#data/phoneBill';
import * as days from '#GameUtils/days';
import * as numbers from '#GameUtils/digits';
import { ParticlePathFun } from './animations/orbits';
import * as rolls from './counters/rolls';
import * as decorations from './items/decorations';
import { checkGameJumpState, gameJump, jump, lobbyAction } from './navigation/jump';

/** Jumps, and what many screens need to show numbers, days and small decorations. Each group stands in the file that it is listed from. */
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
