import { isFirstLoginToday } from '#data/isFirstLoginToday';
import * as phoneBill from '#data/phoneBill';
import { getSerVerLastTime, getTodayLastTime, getTodayTimeStamp } from '#GameUtils/dates';
import { AddZeroFrontNum, DightNum, fullNumber, randomYaoNumber } from '#GameUtils/numbers';
import { ParticlePathFun } from './animations/orbits';
import * as rolls from './counters/rolls';
import * as decorations from './items/decorations';
import { checkGameJumpState, gameJump, jump, lobbyAction } from './navigation/jump';

/** Jumps, and what many screens need to show numbers, days and small decorations. Whoever needs one of them takes it from its own file. */
export const UtilFunc = {
  ...decorations,
  ...phoneBill,
  ...rolls,
  AddZeroFrontNum,
  DightNum,
  ParticlePathFun,
  changleBigNum: fullNumber,
  checkGameJumpState,
  gameJump,
  getSerVerLastTime,
  getTodayLastTime,
  getTodayTimeStamp,
  isFirstLoginToday,
  jump,
  randomYaoNumber,

  /** When the phone-bill contest's rounds begin. */
  get HFTimeStamps(): readonly number[] {
    return phoneBill.getHFTimeStamps();
  },

  /** What the lobby does once when it opens: it calls this, and sets it to null first. */
  get EnterMainFunc(): (() => void) | null {
    return lobbyAction.pending;
  },
  set EnterMainFunc(action: (() => void) | null) {
    lobbyAction.pending = action;
  },
};
