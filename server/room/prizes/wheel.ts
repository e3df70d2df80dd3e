import type { Dice } from '../Dice';
import { roundly, shuffled } from './shares';

/** By what a score may be multiplied, and the other scores on the ring, compared with the right one. */
const factors = [1, 2, 3, 4, 5];
const others = [0.4, 0.7, 1.5, 2.5];
const ringsOfFactors = 3;

/**
 * Four numbers whose product is the score, at which the rings of a wheel stop. They are followed by everything that stands on the rings:
 * five scores, and three times four factors.
 */
export function wheelOf(score: number, dice: Dice): number[] {
  const ways = factors.flatMap((a) => factors.flatMap((b) => factors.map((c) => [a, b, c])));
  const worthIt = ways.filter(([a = 1, b = 1, c = 1]) => score % (a * b * c) === 0 && a * b * c > 1);
  const stops = dice.pick(worthIt) ?? Array(ringsOfFactors).fill(1);
  const base = score / stops.reduce((product, factor) => product * factor, 1);
  const scores = [base, ...others.map((part) => roundly(base * part))];
  return [base, ...stops, ...shuffled(scores, dice), ...stops.flatMap((stop) => ring(stop, dice))];
}

function ring(stop: number, dice: Dice): number[] {
  const rest = shuffled(
    factors.filter((one) => one !== stop),
    dice,
  );
  return shuffled([stop, ...rest.slice(0, 3)], dice);
}
