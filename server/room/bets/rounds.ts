import type { Clock } from '../../Clock';
import type { Dice } from '../Dice';

const MINUTE = 60_000;
/** A round begins every five minutes, and two minutes after the full ones, when world bosses come. */
const EVERY = 5 * MINUTE;
const AFTER = 2 * MINUTE;
const PAST = 20;

/** Which of five elements the toad belongs to, or who wins a duel. */
export const [TOAD, DUEL] = [1, 2];

interface Game {
  readonly kind: number;
  /** Seconds for which bets are taken, and until the result at the latest. */
  readonly open: number;
  readonly ends: number;
  /** How often each side wins. */
  readonly weights: readonly number[];
  /** For how many times the stake, as the cards say. */
  readonly pays: readonly number[];
  readonly config: 'Five_Color_Fish' | 'Boss_Rush_Fish';
}

const games: readonly Game[] = [
  { kind: TOAD, open: 30, ends: 55, weights: [1, 1, 1, 1, 1], pays: [4.95, 4.95, 4.95, 4.95, 4.95], config: 'Five_Color_Fish' },
  { kind: DUEL, open: 40, ends: 43, weights: [47, 47, 6], pays: [2, 2, 15], config: 'Boss_Rush_Fish' },
];

/** Bets on one thing, at all tables at the same time. */
export interface Round extends Game {
  readonly number: number;
  readonly start: number;
}

const roundOf = (number: number): Round => ({ ...(games[number % games.length] as Game), number, start: number * EVERY + AFTER });

/** That which began last. */
export const roundAt = (now: number): Round => roundOf(Math.floor((now - AFTER) / EVERY));

/** One of a kind that begins now, whatever the clock says. */
export function roundNow(kind: number, now: number): Round {
  const { number } = roundAt(now);
  const round = roundOf(number);
  return { ...(round.kind === kind ? round : roundOf(number - 1)), start: now };
}

/** The two who fight, by the numbers that clients have for them. */
export function fighters({ number }: Round): [number, number] {
  const first = number % 7;
  return [1 + first, 1 + ((first + 1 + (Math.floor(number / 7) % 6)) % 7)];
}

const drawn = new WeakMap<Clock, Map<number, number>>();

/** The side that wins, from 1. It is drawn when the first table asks, and the same at all others. */
export function resultOf({ number, weights }: Round, clock: Clock, dice: Dice): number {
  const results = drawn.get(clock) ?? new Map<number, number>();
  drawn.set(clock, results);
  const result = results.get(number) ?? 1 + (dice.weigh([...weights.keys()], (side) => weights[side] ?? 0) ?? 0);
  results.set(number, result);
  for (const old of results.keys()) if (old < number - 2 * PAST - 2) results.delete(old);
  return result;
}

/** Results of the same kind before that round, the latest last. */
export const resultsBefore = (round: Round, clock: Clock, dice: Dice): number[] =>
  Array.from({ length: PAST }, (_, i) => resultOf(roundOf(round.number - games.length * (PAST - i)), clock, dice));
