import type { Dice } from '../Dice';
import { roundly, shuffled } from './shares';

/** What a score may be multiplied by, and how much a ring of scores varies. */
const factors = [1, 2, 3, 4, 5];
const others = [0.4, 0.7, 1.5, 2.5];
const ringsOfFactors = 3;

/** The four stops of a wheel whose product is the score, and then what stands on its rings: five scores, and three times four factors. */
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
