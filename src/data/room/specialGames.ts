import { type Chair, state } from './state';

/** The states of the player's rocket. */
export const RocketState = { nomal: 0, ready: 1, launch: 2, over: 3 } as const;
type RocketStep = (typeof RocketState)[keyof typeof RocketState];

/** The special game that the player is in. */
const own = { isRocket: false, rocket: RocketState.nomal as RocketStep, score: 0, time: 0 };

/** The special game that a chair plays, or 0. */
export function getSpecialGameType(chair: Chair): number {
  return state.scene?.GameType[chair ?? -1] ?? 0;
}

export function setSpecialGameType(chair: Chair, game: number): void {
  const games = state.scene?.GameType;
  if (games && chair !== null && chair !== undefined) games[chair] = game;
}

export function clearSpecialGameType(chair: Chair): void {
  if (state.scene?.GameType.length) setSpecialGameType(chair, 0);
}

const get =
  <Key extends keyof typeof own>(key: Key) =>
  () =>
    own[key];
const set =
  <Key extends keyof typeof own>(key: Key) =>
  (value: (typeof own)[Key]) => {
    own[key] = value;
  };

/** Whether the player's cannon is a rocket launcher now. */
export const getRocketSwitch = get('isRocket');
export const setRocketSwitch = set('isRocket');
export const getRocketState = get('rocket');
export const setRocketState = set('rocket');
/** The gold that the rocket has won so far. */
export const getRocketGameScore = get('score');
export const setRocketGameScore = set('score');
/** How many seconds the player's special game lasts. */
export const getSpecialFishTime = get('time');
export const setSpecialFishTime = set('time');

export function resetSpecialGame(): void {
  Object.assign(own, { isRocket: false, rocket: RocketState.nomal, score: 0, time: 0 });
}
