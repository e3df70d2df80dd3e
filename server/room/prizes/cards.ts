import type { Dice } from '../Dice';
import { sharesOf, shuffled } from './shares';

const CARDS = 12;
/** What a card shows: coins, many coins, or a joker. */
const [COINS, MANY, JOKER] = [1, 2, 3] as const;

/**
 * What the cards show, in the order in which they are turned over. The second joker ends the game, so the cards before it bring the whole
 * score. Those after it show what the player has missed.
 */
export function cardsOf(score: number, dice: Dice): number[] {
  const paying = Math.floor(dice.between([4, 9]));
  const shares = shuffled(sharesOf(score, paying, dice), dice);
  const much = score / paying;
  const card = (coins: number) => [coins > much ? MANY : COINS, coins];
  const first = Math.floor(dice.between([1, paying]));
  const missed = sharesOf(score, CARDS, dice).slice(0, CARDS - paying - 2);
  return [...shares.slice(0, first).map(card), [JOKER, 0], ...shares.slice(first).map(card), [JOKER, 0], ...missed.map(card)].flat();
}
