import { isIdle } from '#common/navigation/handOver';
import { popUp } from '#common/navigation/windows';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserData } from '#data/UserData';
import type { Component } from '#engine/Component';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LS } from '#GameUtils/LS';
import { type Greeting, greetings } from './greetings';

/** Seconds in which the server tells what waits, and between two looks whether the player has closed everything. */
const moment = 0.6;

/** By the lobby, the greeting that still waits. */
const waiting = new WeakMap<Component, () => void>();

/**
 * Greets a player who comes into the lobby with at most one thing. Who has begun something by then is left alone, but for what
 * must be known; the login's greeting comes once.
 */
export function greet(lobby: Component, all: readonly Greeting[] = greetings): void {
  let isArriving = true;
  const look = () => {
    if (isIdle()) {
      lobby.unschedule(look);
      const isLogin = isArriving && UserData.get_first_login() === 0;
      openFirst(all.filter((one) => one.always || (isLogin && !hasCome(one))));
      UserData.set_first_login(1);
      GameSceneData.setIsExitRoom(false);
    }
    isArriving = false;
  };
  // One of yesterday makes way.
  const before = waiting.get(lobby);
  if (before) lobby.unschedule(before);
  waiting.set(lobby, look);
  lobby.schedule(look, moment);
}

/** One whose window isn't there makes way for the next. */
function openFirst(greetings: readonly Greeting[]): void {
  const index = greetings.findIndex((one) => one.waits());
  const first = greetings[index];
  if (!first) return;
  const done = (isShown: boolean) => {
    if (isShown) LS.set(keyOf(first), GlobalTimer.today());
    else openFirst(greetings.slice(index + 1));
  };
  popUp(first.open, done, !first.always && !first.isFirst);
}

const keyOf = ({ name }: Greeting) => `greeted_${name}_${UserData.UserID()}`;
const hasCome = (greeting: Greeting) => LS.get(keyOf(greeting)) === GlobalTimer.today();
