import type { OutcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { back, inPort, passes, sailing } from '#rules/idleVoyage';
import { kept, type Someone } from '../../accounts/Account';
import { award, held, spend } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { type Gift, payOut } from '../../give';
import { diceOf, type Player } from '../../Player';
import { table } from '../../tables';
import { mailsLeftovers, takeAway } from '../activities/leftovers';
import { ownActivity } from '../activities/owners';
import { waitsIn } from '../activities/redDots';

const NAME = 'idleVoyage';
/** How many pieces make one sailing certificate. */
const PIECES = 100;

interface Voyage {
  /** The chosen row of `CfgHangUpConfig`. 0 while the ship is in port. */
  select: number;
  /** When the ship is back, in milliseconds on the server's clock. */
  until: number;
  gold: number;
}

const fleet = kept(NAME, () => ({ ships: passes.map((): Voyage => ({ select: 0, until: 0, gold: 0 })) }));

const options = (ship: number) => table('CfgHangUpConfig').filter(({ ID }) => Math.floor(ID / 10_000) === ship);

ownActivity(NAME, {
  // On the day after the last one, ships only come home, and no ship can leave.
  isDone: (player) => !calendarOf(player.clock).isOpen(NAME) && fleet(player).ships.every(({ select }) => !select),
});

waitsIn(NAME, (player) => fleet(player).ships.some((voyage) => stateOf(voyage, player) === back));

mailsLeftovers(NAME, (who) => fleet(who).ships.flatMap((voyage) => (voyage.select ? unload(voyage, who) : [])));
// When the last day ends on which ships can leave, certificates become worthless. Those that a player gets later are for the next time.
mailsLeftovers(NAME, (who, world) => (isLastMoment(who) ? takeAway(who, world, [ItemId.SailingPiece, ...passes]) : []), 'day');

/** Three ships bring home gold and chests while the player does something else. */
export default {
  messages: {
    GuaJiInfoResp(player) {
      const [Voucher1, Voucher2, Voucher3] = passes.map((pass) => held(player.account, pass));
      return { Voucher1, Voucher2, Voucher3, ShipInfo: fleet(player).ships.map((voyage, i) => tellShip(voyage, i + 1, player)) };
    },
    GuaJiStartReq: (player, { ShipID = 0, SelectID }) => ({ ResCode: start(player, ShipID, SelectID) }),
    GuaJiGetAwardReq(player, { ShipID = 0 }) {
      const voyage = fleet(player).ships[ShipID - 1];
      if (!isThere(player)) return { ResCode: 'over' };
      if (!voyage) return { ResCode: 'unknown' };
      if (stateOf(voyage, player) !== back) return { ResCode: 'early' };
      return { ResCode: 'done', ShipID, ...payOut(player, unload(voyage, player)) };
    },
    GuaJiConvertVoucherInfoResp: ({ account }) => ({
      Voucher0: held(account, ItemId.SailingPiece),
      List: [{ PropID: ItemId.SailingPass, Cost: PIECES }],
    }),
    GuaJiConvertVoucherResp(player) {
      const { account } = player;
      const ResCode = !calendarOf(player.clock).isOpen(NAME)
        ? 'over'
        : spend(account, { ID: ItemId.SailingPiece, Counts: PIECES })
          ? 'done'
          : 'tooFew';
      if (ResCode === 'done') award(account, [{ ID: ItemId.SailingPass, Counts: 1 }]);
      return { ResCode, Voucher0: held(account, ItemId.SailingPiece), Voucher1: ResCode === 'done' ? 1 : 0 };
    },
  },
} satisfies Feature;

/** Whether it is the last millisecond in which ships can leave. For `mailsLeftovers` the clock stands at the last one of the day that is over. */
const isLastMoment = ({ clock }: Someone) => clock.now() + 1 === 1000 * (calendarOf(clock).latest(NAME)?.closes ?? 0);
const isThere = ({ clock }: Player) => calendarOf(clock).current(NAME) !== undefined;

function stateOf({ select, until }: Voyage, { clock }: Player): number {
  if (!select) return inPort;
  return clock.now() < until ? sailing : back;
}

function tellShip(voyage: Voyage, ship: number, player: Player) {
  const State = stateOf(voyage, player);
  const SelectInfo = options(ship).map(({ ID, Hours, Cost, Score, Boxes }) => ({
    SelectID: ID,
    Hours,
    CostVoucher: Cost,
    ExpectScore: Score,
    BoxCount: Boxes,
  }));
  return {
    ShipID: ship,
    State,
    Countdown: State === sailing ? Math.ceil((voyage.until - player.clock.now()) / 1000) : 0,
    FinishScore: State === back ? voyage.gold : 0,
    BoxCount: State === inPort ? 0 : SelectInfo.find(({ SelectID }) => SelectID === voyage.select)?.BoxCount,
    UserSelectID: voyage.select,
    SelectInfo,
  };
}

function start(player: Player, ship: number, select?: number): OutcomeOf<'GuaJiStartReq'> {
  const voyage = fleet(player).ships[ship - 1];
  const pass = passes[ship - 1];
  const option = options(ship).find(({ ID }) => ID === select);
  if (!calendarOf(player.clock).isOpen(NAME)) return 'closed';
  if (!voyage || !pass || !option) return 'unknown';
  const state = stateOf(voyage, player);
  if (state !== inPort) return state === sailing ? 'sailing' : 'laden';
  if (!spend(player.account, { ID: pass, Counts: option.Cost })) return 'tooFew';
  // Round numbers look better for a haul.
  const gold = Math.round(player.dice.between(option.Score) / 1000) * 1000;
  Object.assign(voyage, { select: option.ID, until: player.clock.now() + option.Hours * 3_600_000, gold });
  return 'done';
}

/** Returns the gold and what was in each chest. The ship is in port then. */
function unload(voyage: Voyage, { account }: Someone): Gift[] {
  const { Boxes = 0, Award2 = [] } = table('CfgHangUpConfig').find(({ ID }) => ID === voyage.select) ?? {};
  voyage.select = 0;
  const chests = Array.from({ length: Boxes }, () => diceOf(account).weigh(Award2, ([, , , , often]) => often));
  return [[ItemId.Gold, voyage.gold], ...chests.flatMap((found): Gift[] => (found ? [[found[0], found[1], found[2] || undefined]] : []))];
}
