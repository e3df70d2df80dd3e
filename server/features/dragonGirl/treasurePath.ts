import { cells, great, pathItems, sectors, wayFrom } from '#rules/dragonGirl';
import { ItemId } from '#rules/ItemId';
import { kept } from '../../accounts/Account';
import { spend } from '../../accounts/award';
import { keptToday } from '../../accounts/keptToday';
import type { Feature } from '../../Feature';
import { type Gift, give, tellDuration, together } from '../../give';
import type { Player } from '../../Player';
import { latestGirls } from '../../room/prizes/girlsLog';

type Count = readonly [item: number, count: number];

/** What a cell may contain, and how often. Gold is counted in shots of the player's highest multiple. */
const gifts: readonly { often: number; item: number; count: readonly [least: number, most: number] }[] = [
  { often: 10, item: ItemId.Gold, count: [1, 3] },
  { often: 2, item: ItemId.Diamonds, count: [1, 3] },
  { often: 2, item: ItemId.Lock, count: [1, 2] },
  { often: 1, item: ItemId.Rage, count: [1, 1] },
  { often: 1, item: ItemId.Freeze, count: [1, 1] },
];
/** How often a cell is empty, compared with these. */
const bare = 6;
/** The great prizes behind the last cell. One of the three is won. */
const greatPrizes: readonly (readonly [item: number, least: number, most: number])[] = [
  [ItemId.Gold, 25, 40],
  [ItemId.Diamonds, 10, 20],
  [ItemId.Horn, 1, 1],
];
/** Rewards for so many steps on one day, for each of the three paths. */
const stages: readonly (readonly (readonly [steps: number, item: number, count: number])[])[] = [
  [
    [20, ItemId.Lock, 5],
    [40, ItemId.Gold, 20],
    [70, ItemId.BronzeBullet, 1],
    [100, ItemId.SilverBullet, 1],
  ],
  [
    [24, ItemId.Freeze, 5],
    [48, ItemId.Gold, 25],
    [84, ItemId.BronzeBullet, 1],
    [120, ItemId.SilverBullet, 1],
  ],
  [
    [30, ItemId.Rage, 5],
    [60, ItemId.Gold, 30],
    [105, ItemId.SilverBullet, 1],
    [150, ItemId.GoldBullet, 1],
  ],
];

/** A player's board, with the position on it. */
const boards = kept('treasureBoard', () => ({ at: great, cells: [] as Count[], great: [] as Count[] }));
/** How many steps the player has made on each path today, and the claimed rewards. */
const today = keptToday('treasureSteps', () => ({ steps: [0, 0, 0], taken: [[], [], []] as number[][] }));

/** A board around the palace. Players move on it by spending treasures from the dragon girl's sea. */
export default {
  messages: {
    LongNvXunBaoInfoResp(player) {
      const board = boardOf(player);
      const { steps, taken } = today(player);
      return {
        CurrentCell: board.at,
        CellArray: tellDuration(board.cells),
        SuperAward: tellDuration(board.great),
        ProgressArray: steps.map((Steps, path) => ({ Steps, StepsReceived: taken[path] ?? [] })),
        StepAward: stages.map((stage) => ({
          StepAward: stage.map(([Step, item, count]) => ({ Step, Award: tellDuration([measured(player, item, count)]) })),
        })),
      };
    },
    LongNvXunBaoDoReq(player, { ID = 0 }) {
      const item = pathItems[ID - 1];
      if (!item || !spend(player.account, { ID: item, Counts: 1 })) return { ResCode: 'failed', ID };
      const Steps = player.dice.pick(sectors[ID - 1] ?? []) ?? 1;
      const mine = today(player);
      mine.steps[ID - 1] = (mine.steps[ID - 1] ?? 0) + Steps;
      const { won, SuperAwardIndex } = walk(player, Steps);
      return { ResCode: 'done', ID, Steps, SuperAwardIndex, Award: give(player, won) };
    },
    LongNvReceiveDoReq(player, { ID = 0, Steps = 0 }) {
      const { steps, taken } = today(player);
      const [at, item, count] = stages[ID - 1]?.find(([at]) => at === Steps) ?? [Number.POSITIVE_INFINITY, 0, 0];
      const mine = taken[ID - 1];
      if (!mine || mine.includes(at) || (steps[ID - 1] ?? 0) < at) return { ResCode: 'failed' };
      mine.push(at);
      return { ResCode: 'done', Award: give(player, [measured(player, item, count)]) };
    },
    LongNvCatchLogResp: ({ clock }) => ({ Log: latestGirls(clock) }),
  },
} satisfies Feature;

/**
 * Moves the player, and returns what was found on the way. Behind the last cell there is a great prize, and the board is laid out again.
 */
function walk(player: Player, steps: number): { won: Gift[]; SuperAwardIndex: number } {
  const board = boardOf(player);
  const won: Gift[] = [];
  let SuperAwardIndex = 0;
  for (const place of wayFrom(board.at, steps)) {
    board.at = place;
    if (place === great) {
      SuperAwardIndex = Math.floor(player.dice.random() * board.great.length);
      won.push(board.great[SuperAwardIndex] as Gift);
      layOut(player);
      continue;
    }
    const [item, count] = board.cells[place - 1] ?? [0, 0];
    if (count > 0) won.push([item, count]);
    board.cells[place - 1] = [item, 0];
  }
  return { won: together(won), SuperAwardIndex };
}

function boardOf(player: Player) {
  const board = boards(player);
  if (board.cells.length !== cells) layOut(player);
  return board;
}

function layOut(player: Player): void {
  const { dice } = player;
  const board = boards(player);
  const drawn = ([least, most]: readonly [number, number]) => Math.round(dice.between([least, most]));
  board.cells = Array.from({ length: cells }, () => {
    const gift = dice.weigh([...gifts, { often: bare, item: 0, count: [0, 0] as const }], ({ often }) => often);
    return gift ? measured(player, gift.item, drawn(gift.count)) : [0, 0];
  });
  board.great = greatPrizes.map(([item, least, most]) => measured(player, item, drawn([least, most])));
}

/** Multiplies gold with the player's highest multiple. */
const measured = ({ account }: Player, item: number, count: number): Count => [
  item,
  item === ItemId.Gold ? count * account.profile.Cannon : count,
];
