import { duelBet, toadBet } from '#rules/room/bets';
import type { Clock } from '../../Clock';
import type { Dice } from '../Dice';

const MINUTE = 60_000;
/** A round begins every five minutes, but two minutes later than world bosses, which come at round times such as 13:10. */
const EVERY = 5 * MINUTE;
const AFTER = 2 * MINUTE;
const PAST = 20;

interface Game {
  readonly kind: number;
  /** For how many seconds bets are taken, and after how many the result comes at the latest. */
  readonly open: number;
  readonly ends: number;
  /** How often each side wins, compared with the others. */
  readonly weights: readonly number[];
  /** How many times the stake each side pays. The cards show it. */
  readonly pays: readonly number[];
}

const games: readonly Game[] = [
  { kind: toadBet, open: 30, ends: 55, weights: [1, 1, 1, 1, 1], pays: [4.95, 4.95, 4.95, 4.95, 4.95] },
  { kind: duelBet, open: 40, ends: 43, weights: [47, 47, 6], pays: [2, 2, 15] },
];

/** One round of bets. It is the same at all tables. */
export interface Round extends Game {
  readonly number: number;
  readonly start: number;
}

const roundOf = (number: number): Round => ({ ...(games[number % games.length] as Game), number, start: number * EVERY + AFTER });

/** The latest round that has begun. */
export const roundAt = (now: number): Round => roundOf(Math.floor((now - AFTER) / EVERY));

/** A round of that kind that begins now, whatever the clock says. */
export function roundNow(kind: number, now: number): Round {
  const { number } = roundAt(now);
  const round = roundOf(number);
  return { ...(round.kind === kind ? round : roundOf(number - 1)), start: now };
}

/** The two who fight each other in a duel, by their numbers in the client. */
export function fighters({ number }: Round): [number, number] {
  const first = number % 7;
  return [1 + first, 1 + ((first + 1 + (Math.floor(number / 7) % 6)) % 7)];
}

const drawn = new WeakMap<Clock, Map<number, number>>();

/** The side that wins, counted from 1. It is drawn when the first table asks, and is the same for all others. */
export function resultOf({ number, weights }: Round, clock: Clock, dice: Dice): number {
  const results = drawn.get(clock) ?? new Map<number, number>();
  drawn.set(clock, results);
  const result = results.get(number) ?? 1 + (dice.weigh([...weights.keys()], (side) => weights[side] ?? 0) ?? 0);
  results.set(number, result);
  for (const old of results.keys()) if (old < number - 2 * PAST - 2) results.delete(old);
  return result;
}

/** The results of earlier rounds of the same kind, the latest last. */
export const resultsBefore = (round: Round, clock: Clock, dice: Dice): number[] =>
  Array.from({ length: PAST }, (_, i) => resultOf(roundOf(round.number - games.length * (PAST - i)), clock, dice));
