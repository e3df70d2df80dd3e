import type { OutcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { back, inPort, passes, sailing } from '#rules/idleVoyage';
import { kept } from '../../accounts/Account';
import { award, held, spend } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { type Gift, give, tellDuration } from '../../give';
import type { Player } from '../../Player';
import { table } from '../../tables';
import { ownActivity } from '../activities/owners';
import { waitsIn } from '../activities/redDots';
import { sendMail, tellMails } from '../mail/mails';

const NAME = 'idleVoyage';
/** Pieces for one sailing certificate. */
const PIECES = 100;

interface Voyage {
  /** Its row in the table; 0 while the ship is in port. */
  select: number;
  /** When she is back, in milliseconds. */
  until: number;
  gold: number;
}

const fleet = kept(NAME, () => ({
  /** Until when ships can leave this time, and until when they can unload, in seconds; 0 once that has passed. */
  ends: 0,
  leaves: 0,
  ships: passes.map((): Voyage => ({ select: 0, until: 0, gold: 0 })),
}));

const options = (ship: number) => table('CfgHangUpConfig').filter(({ ID }) => Math.floor(ID / 10_000) === ship);

ownActivity(NAME, {
  // On the day after the last one only ships come home.
  isDone: (player) => !calendarOf(player.clock).isOpen(NAME) && fleet(player).ships.every(({ select }) => !select),
});

waitsIn(NAME, (player) => fleet(player).ships.some((voyage) => stateOf(voyage, player) === back));

/** Three ships bring gold and chests home while the player does something else. */
export default {
  welcomed: settle,
  everySecond({ players }) {
    for (const player of players) settle(player);
  },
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
      const haul = haulOf(voyage, player);
      voyage.select = 0;
      return { ResCode: 'done', ShipID, RealAward: give(player, haul), CfgAward: tellDuration(haul) };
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
  // Round sums look like a haul, and not like a reckoning.
  const gold = Math.round(player.dice.between(option.Score) / 1000) * 1000;
  Object.assign(voyage, { select: option.ID, until: player.clock.now() + option.Hours * 3_600_000, gold });
  return 'done';
}

/** The gold, and what was in each chest. */
function haulOf({ select, gold }: Voyage, { dice }: Player): Gift[] {
  const { Boxes = 0, Award2 = [] } = table('CfgHangUpConfig').find(({ ID }) => ID === select) ?? {};
  const chests = Array.from({ length: Boxes }, () => dice.weigh(Award2, ([, , , , often]) => often));
  return [[ItemId.Gold, gold], ...chests.flatMap((found): Gift[] => (found ? [[found[0], found[1], found[2] || undefined]] : []))];
}

/** Certificates lose their worth with the last day on which ships leave: who gets some later has them for the next time. When the activity has gone, what its ships still hold comes by mail. */
function settle(player: Player): void {
  const mine = fleet(player);
  const { account, clock } = player;
  const period = calendarOf(clock).current(NAME);
  if (period && mine.leaves === 0) Object.assign(mine, { ends: period.end, leaves: period.leaves });
  const isPast = (moment: number) => moment > 0 && clock.now() / 1000 >= moment;
  if (isPast(mine.ends)) {
    for (const ID of [ItemId.SailingPiece, ...passes]) spend(account, { ID, Counts: held(account, ID) });
    mine.ends = 0;
  }
  if (!isPast(mine.leaves)) return;
  const hauls = mine.ships.filter(({ select }) => select > 0).flatMap((voyage) => haulOf(voyage, player));
  if (hauls.length > 0) {
    sendMail(player, { title: 'mail_voyage', text: 'mail_voyage_text', awards: hauls });
    tellMails(player);
  }
  mine.ships = passes.map(() => ({ select: 0, until: 0, gold: 0 }));
  mine.leaves = 0;
}
