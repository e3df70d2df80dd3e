/*
 * Keeps each player's tour in the record from moonOf and moves it through a fixed round: choose
 * treasures, open the floor, seek cells, go on to the next floor. Opening stores only a shuffled
 * order of places. What a cell holds is worked out from that order and the chosen treasures
 * whenever it is needed, so telling the board, paying out and moving on agree about it. Moving on
 * replaces the whole tour and so clears the choice.
 */
import { ItemId } from '#rules/ItemId';
import { TOUR_CELLS, TOUR_CHOICES, tourAward, tourAwards, tourCosts } from '#rules/moonTour';
import { held, spend } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { moonOf } from './record';

/**
 * A tour through the moonlit garden. It has four floors of covered cells. On each, three cells contain ultimate treasures, which lead to
 * the next floor.
 */
export default {
  messages: {
    YueXiaYouYuanInfoResp(player) {
      const { tour } = moonOf(player);
      const { floor: FloorNum, chosen, isOpen: IsOpen, found } = tour;
      return {
        FloorNum,
        IsOpen,
        IsLock: found.length > 0,
        ChooseBigAward: chosen,
        PropCnt: held(player.account, ItemId.TourTicket),
        FloorInfo: Array.from({ length: TOUR_CELLS }, (_, cell) => {
          // The contents of covered cells are secret.
          const row = IsOpen && !found.includes(cell) ? undefined : rowIn(player, cell);
          const [ID, Counts] = row?.award ?? [-1, 0];
          return { ID: cell + 1, Award: { ID, Counts }, IsBigAward: row?.isUltimate ?? false };
        }),
      };
    },
    YueXiaYouYuanChangeBigAwardReq(player, { ChooseBigAward: ids }) {
      const { tour } = moonOf(player);
      // The ids must be different ultimate treasures of the current floor. The choice stays open
      // until the first find, even after the floor is opened, because places holds positions and
      // not awards.
      const isChoice = ids.length === TOUR_CHOICES && new Set(ids).size === ids.length && ids.every((id) => isTreasure(id, tour.floor));
      if (!isChoice || tour.found.length > 0) return { ResCode: 'failed' };
      tour.chosen = [...ids];
      return { ResCode: 'done' };
    },
    YueXiaYouYuanOpenReq(player) {
      const { tour } = moonOf(player);
      if (tour.chosen.length < TOUR_CHOICES) return { ResCode: 'unchosen' };
      if (tour.isOpen || !isHeld(player)) return { ResCode: 'failed' };
      const places = Array.from({ length: TOUR_CELLS }, (_, i) => i);
      // The map runs over a copy, because splice shrinks the original with each draw. Every place
      // is drawn exactly once, so no prize is doubled or lost.
      tour.places = [...places].map(() => places.splice(Math.floor(player.dice.random() * places.length), 1)[0] ?? 0);
      tour.isOpen = true;
      return { ResCode: 'done' };
    },
    YueXiaYouYuanSeekReq(player, { SeekType, ID = 0 }) {
      const { tour } = moonOf(player);
      const covered = tour.places.map((_, cell) => cell).filter((cell) => !tour.found.includes(cell));
      if (!tour.isOpen || !isHeld(player)) return { ResCode: 'failed' };
      if (covered.length === 0) return { ResCode: 'allFound' };
      if (SeekType !== 2 && tour.found.includes(ID - 1)) return { ResCode: 'again' };
      // Taking the first ten covered cells is still random, as the places behind them are mixed.
      // An ID outside the board matches nothing and is refused before any ticket is spent.
      const cells = SeekType === 2 ? covered.slice(0, 10) : covered.filter((cell) => cell === ID - 1);
      if (cells.length === 0) return { ResCode: 'failed' };
      // Tickets are asked only for cells that are really uncovered: if four are left, a seek for
      // ten costs four times the floor's price.
      const Counts = cells.length * (tourCosts[tour.floor - 1] ?? 0);
      if (!spend(player.account, { ID: ItemId.TourTicket, Counts })) return { ResCode: 'tooFew' };
      tour.found.push(...cells);
      tellDeed(player, { what: 'draw', where: 'moonTour', count: cells.length });
      // Cells, rows and awards are matched by index below, so each cell needs a row. flatMap would
      // drop a missing one and shift those after it.
      const rows = cells.flatMap((cell) => rowIn(player, cell) ?? []);
      const { Info } = give(
        player,
        rows.map(({ award }) => award),
      );
      return {
        ResCode: 'done',
        SeekRes: cells.map((cell, i) => ({ ID: cell + 1, Award: Info[i], IsBigAward: rows[i]?.isUltimate })),
      };
    },
    YueXuaYouYuanTpResp(player) {
      const mine = moonOf(player);
      const { floor, found } = mine.tour;
      // One ultimate treasure is enough to go on. With four floors, floor 4 leads to 4 % 4 + 1 =
      // 1.
      if (!found.some((cell) => rowIn(player, cell)?.isUltimate)) return { ResCode: 'failed' };
      // After the last floor, the tour starts again.
      mine.tour = { floor: (floor % tourCosts.length) + 1, chosen: [], isOpen: false, places: [], found: [] };
      return { ResCode: 'done' };
    },
  },
} satisfies Feature;

const isHeld = ({ clock }: Player): boolean => calendarOf(clock).current('moon') !== undefined;

const isTreasure = (id: number, floor: number): boolean => {
  const row = tourAward(id);
  return row?.floor === floor && row.isUltimate;
};

/** What a cell contains. Before the floor is opened, the chosen treasures come first, then its other prizes. After that they are mixed. */
function rowIn(player: Player, cell: number) {
  // Until the floor is opened places is empty, so each cell stands for itself. If TOUR_CHOICES is
  // 3, place 1 is the second chosen treasure and place 5 the floor's third ordinary prize.
  const { floor, chosen, places } = moonOf(player).tour;
  const place = places[cell] ?? cell;
  if (place < TOUR_CHOICES) return tourAward(chosen[place] ?? 0);
  return tourAwards.filter((row) => row.floor === floor && !row.isUltimate)[place - TOUR_CHOICES];
}
