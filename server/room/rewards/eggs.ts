import { ItemId } from '#rules/ItemId';
import type { Gift } from '../../give';
import type { Dice } from '../Dice';

/** What an egg may contain besides gold, and how often. */
const finds: readonly { often: number; gift?: Gift }[] = [
  { often: 35, gift: [ItemId.BronzeBullet, 2] },
  { often: 15, gift: [ItemId.SilverBullet, 1] },
  { often: 5, gift: [ItemId.GoldBullet, 1] },
  { often: 25, gift: [ItemId.NuclearBomb, 1] },
  { often: 20, gift: [ItemId.TimeHourglass, 1] },
];
const [leastGold, mostGold] = [100_000, 250_000];
/** The most points that an egg can bring. Few bring many. */
const mostPoints = 9999;

/** Draws what is in an egg, for players and robots. */
export function openEgg(dice: Dice): { gifts: Gift[]; points: number } {
  const { gift } = dice.weigh(finds, ({ often }) => often) ?? {};
  const gold = Math.round(dice.between([leastGold, mostGold]) / 1000) * 1000;
  return { gifts: [[ItemId.Gold, gold], ...(gift ? [gift] : [])], points: Math.ceil(mostPoints * dice.random() ** 4) };
}
