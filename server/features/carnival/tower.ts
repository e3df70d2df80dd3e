/*
 * Trades hourglasses for fights that win prizes and move the player between floors. The floor and
 * the energy live in `carnivalOf`, while the day's fights and opened boxes live in `today`. A
 * request pays first, then runs its fights, and only then raises the counters on which boxes and
 * the blessing depend.
 */
import { type TowerPrize, towerBoxes, towerFloors, treasures } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { held, spend } from '../../accounts/award';
import { keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give, tryClaim } from '../../give';
import { addPoints } from '../../keptForRooms/rankPoints';
import type { Player } from '../../Player';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';
import { carnivalOf, treasuresOf } from './record';

/**
 * How often a fight wins a prize that leads up (1) or down (2), compared with any other prize. Players who still lack treasures climb
 * faster, so that they can find them.
 */
const stairs = { seeking: { 1: 1.5, 2: 0.5 }, rich: { 1: 0.7, 2: 0.7 } } as const;
/** How much energy a fight brings, and how much it takes for the blessing. */
const [ENERGY, FULL] = [2, 100];
const blessing: readonly Gift[] = [
  [ItemId.Gold, 2_000_000],
  [ItemId.Diamonds, 100],
  [ItemId.SilverBullet, 1],
];

/**
 * `boxes` holds numbers that start at 1, like `BoxID` in the request, so the box at index 0 is
 * stored as 1.
 */
const today = keptToday('carnivalTower', () => ({ times: 0, boxes: [] as number[] }));

waitsIn('carnival', (player) => {
  const { times, boxes } = today(player);
  return towerBoxes.some(({ at }, i) => times >= at && !boxes.includes(i + 1));
});

mailsLeftovers(
  'carnival',
  (player) => {
    const { times, boxes } = today(player);
    return towerBoxes.flatMap(({ at, awards }, i) => (tryClaim(boxes, i + 1, times >= at) ? [] : awards));
  },
  'day',
);

/** A tower in which players fight for prizes. Some prizes lead to the next floor, or back. */
export default {
  messages: {
    QiXiTiaoZhanInfoResp(player) {
      const { floor, energy } = carnivalOf(player);
      const { times, boxes } = today(player);
      return {
        FloorNum: floor,
        ShaLouCnts: held(player.account, ItemId.FateHourglass),
        NengLiang: energy,
        DayTimes: times,
        GotBoxAward: boxes,
        GotBaoZangAward: treasuresOf(player),
      };
    },
    QiXiTiaoZhanReq(player, { Times = 0 }) {
      const { account, clock } = player;
      const isOpen = [1, 10].includes(Times) && calendarOf(clock).isOpen('carnival');
      // `spend` runs only after `Times` was found to be 1 or 10, so zero or negative counts never
      // reach the account.
      if (!isOpen || !spend(account, { ID: ItemId.FateHourglass, Counts: Times })) return { ResCode: 'failed' };
      // The fights run one after another, and each starts on the floor where the one before ended.
      const TiaoZhanRes = Array.from({ length: Times }, () => fight(player));
      today(player).times += Times;
      addPoints(account, 'tower', Times, clock.now());
      tellDeed(player, { what: 'draw', where: 'carnival', count: Times });
      const mine = carnivalOf(player);
      mine.energy += ENERGY * Times;
      if (mine.energy < FULL) return { ResCode: 'done', TiaoZhanRes };
      // One blessing per request is enough: ten fights add 20, so 98 becomes 118 and leaves 18.
      // The rest is kept for later fights.
      mine.energy -= FULL;
      const blessed = give(player, blessing);
      return { ResCode: 'done', TiaoZhanRes, CiFuRes: { CfgAward: blessed, RealAward: blessed } };
    },
    QiXiGetBoxAwardReq(player, { BoxID = 0 }) {
      const box = towerBoxes[BoxID - 1];
      const { times, boxes } = today(player);
      // `BoxID` 0 or one past the end finds no box, which counts as not due.
      const refused = tryClaim(boxes, BoxID, box !== undefined && times >= box.at);
      if (refused || !box) return { ResCode: refused ?? 'early' };
      const won = give(player, box.awards);
      return { ResCode: 'done', CfgAward: won, RealAward: won };
    },
  },
} satisfies Feature;

function fight(player: Player) {
  const mine = carnivalOf(player);
  const owned = treasuresOf(player);
  // Owning every treasure changes both the prizes of the floors and the weights of the stairs.
  const isRich = owned.length === treasures.length;
  const prizes = towerFloors(isRich)[mine.floor] ?? [];
  // Where every prize leads to another floor, the weights of `stairs` are left out and each counts
  // as 1. Elsewhere, four plain prizes beside one up and one down weigh 4 + 1.5 + 0.5 = 6 for a
  // seeking player, so the way up comes in a quarter of the fights.
  const isTop = prizes.every(({ leads }) => leads > 0);
  // A player gets each treasure only once.
  const chance = ({ award: [item], leads }: TowerPrize) =>
    owned.includes(item) ? 0 : leads && !isTop ? stairs[isRich ? 'rich' : 'seeking'][leads] : 1;
  // If the dice choose nothing, the first prize is taken. On a floor without prizes `won` stays
  // undefined: nothing is given and the floor doesn't change.
  const won = player.dice.weigh(prizes, chance) ?? prizes[0];
  const BeforeFloorNum = mine.floor;
  if (won?.leads) mine.floor += won.leads === 1 ? 1 : -1;
  const [award] = give(player, won ? [won.award] : []).Info;
  return { BeforeFloorNum, AfterFloorNum: mine.floor, AwardID: won ? prizes.indexOf(won) : 0, CfgAward: award, RealAward: award };
}
