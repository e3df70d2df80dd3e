import { WheelEvent } from '#rules/dragonGirl';
import type { Treasure } from '../effects/TreasureFlight';

const coins = { icon: 'res/img/item/item_0', size: 1.5 };
const face = (name: string) => ({ icon: `res/img/longnvduobao/lnzp/${name}`, size: 0.9 });

/** The awards by their kind, which is sent with `ON_CLOSE_LONGNV_SCORE`. */
export const treasureAwards: readonly Treasure[] = [
  { text: 'CfgItem1512', ...coins },
  { text: 'CfgItem1505', ...face('longnv_bk') },
  { text: 'CfgItem1702', ...face('caishen_icon') },
  { text: 'game_47', ...coins },
  { text: 'game_48', ...coins },
  { text: 'game_49', ...face('longnv_ns') },
  { text: 'game_50', ...coins },
  { text: 'game_51', ...coins },
  { text: 'game_52', ...coins },
  { text: 'game_53', ...coins },
  { text: 'game_54', ...coins },
];

/** The kinds of awards after which something else happens. */
export const TreasureKind = { girlsPoints: 1, wealthPoints: 2, killing: 3, girlsAward: 4, beastsPoints: 5, wealthAward: 7 } as const;

/** The kind of the award that the dragon girl's wheel brings, by the event on which its lamps stop. */
export const awardOfEvent: Readonly<Record<number, number>> = {
  [WheelEvent.Points]: TreasureKind.girlsAward,
  [WheelEvent.Wealth]: 9,
  [WheelEvent.Double]: 8,
  [WheelEvent.Beast]: 0,
  [WheelEvent.GreatBeast]: 6,
};
