import { isFirstLoginToday } from '#data/isFirstLoginToday';
import * as phoneBill from '#data/phoneBill';
import { getSerVerLastTime, getTodayLastTime, getTodayTimeStamp } from '#GameUtils/dates';
import { AddZeroFrontNum, DightNum, fullNumber, randomYaoNumber } from '#GameUtils/numbers';
import { ParticlePathFun } from './animations/orbits';
import * as rolls from './counters/rolls';
import * as decorations from './items/decorations';
import { checkGameJumpState, gameJump, jump, lobbyAction } from './navigation/jump';

/**
 * Jumps to other windows, and helpers that show numbers, days and small decorations, collected under one name. New code imports them from
 * their own files instead.
 */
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

  /** The times at which the rounds of the phone-bill contest begin. */
  get HFTimeStamps(): readonly number[] {
    return phoneBill.getHFTimeStamps();
  },

  /** An action for the lobby's next opening. The lobby sets this to null and then calls the action. */
  get EnterMainFunc(): (() => void) | null {
    return lobbyAction.pending;
  },
  set EnterMainFunc(action: (() => void) | null) {
    lobbyAction.pending = action;
  },
};
