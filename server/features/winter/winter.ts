/*
 * Runs the winter festival, which the calendar knows as `eggs`. Deeds feed counters in two
 * records, one for the whole festival and one for the day. Rows and boxes compute their states
 * from these counters whenever they are asked for, and only claims are stored. Players claim
 * through the festival parts or the box messages, and whatever is due but unclaimed goes out by
 * mail. Claims and mails must therefore use the same keys.
 */
import type { AnswerOf } from '#proto/answers';
import { ChargeKind } from '#rules/ChargeKind';
import { fortuneBoxes, KEY_COSTS, keyBoxes, WinterPart, winterCharges, winterDays, winterPacks, winterTasks } from '#rules/winter';
import type { Someone } from '../../accounts/Account';
import { keptFor, keptToday } from '../../accounts/keptToday';
import { registrationDay } from '../../accounts/registrationDay';
import { calendarOf } from '../../calendar';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { ahead, claimable, claimed, claimState, type Gift, payOut, tellDuration, tryClaim } from '../../give';
import { deedCounts, goldOf } from '../../measures';
import type { Player } from '../../Player';
import { ownPart } from '../activities/festivalParts';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';
import { sellGoods } from '../shop/goods';
import { timesBought } from '../shop/limits';

/**
 * The lowest worth at which a catch counts for the third task. A catch worth exactly 50 counts.
 */
const precious = 50;

/** What a deed adds to each task. */
const measures: readonly ((deed: Deed) => number)[] = [
  deedCounts.bullets,
  goldOf,
  (deed) => Number(deed.what === 'catch' && deed.worth >= precious),
  deedCounts.bosses,
  deedCounts.fish,
  deedCounts.items,
  deedCounts.minutes,
  deedCounts.bosses,
];

/** What a player has done at the festival. `got` contains what was claimed, by its part and number. */
const festival = keptFor('eggs', () => ({
  days: 0,
  lastDay: 0,
  tasks: winterTasks.map(() => 0),
  paid: 0,
  fortune: 0,
  got: [] as string[],
}));
/**
 * Payments are kept twice: this sum starts again each day and decides the payment rewards, while
 * the one in `festival` keeps growing and buys keys. Here `got` holds plain row numbers.
 */
const today = keptToday('winterCharges', () => ({ paid: 0, got: [] as number[] }));

followDeeds((player, deed) => {
  if (!calendarOf(player.clock).isOpen('eggs')) return;
  const mine = festival(player);
  const day = registrationDay(player.account, player.clock.now());
  // Several logins on one day count once. `lastDay` starts at 0, so the first login at the
  // festival counts.
  if (deed.what === 'login' && mine.lastDay !== day) {
    mine.lastDay = day;
    mine.days++;
  }
  // Tasks and measures are matched by position, so their order must stay the same in both lists. A
  // task without a measure never advances.
  mine.tasks = mine.tasks.map((count, i) => count + (measures[i]?.(deed) ?? 0));
  if (deed.what !== 'buy') return;
  mine.paid += deed.price;
  today(player).paid += deed.price;
  // Goods that aren't one of the packs add nothing here, but their price has already counted
  // towards both sums.
  mine.fortune += winterPacks.find(({ goods }) => goods === deed.goods)?.pay ?? 0;
});

/**
 * Used for the sale and for the displayed `BuyTimes`, so that both count over the same period.
 */
const limitOf = ({ daily }: (typeof winterPacks)[number]) => ({ times: daily, each: 'day' }) as const;

sellGoods((id, { clock }) => {
  const pack = winterPacks.find(({ goods }) => goods === id);
  return pack && { items: pack.awards, kind: ChargeKind.LimitedOffers, limit: limitOf(pack), isClosed: !calendarOf(clock).isOpen('eggs') };
});

const fields = {
  [WinterPart.days]: 'LoginInfo',
  [WinterPart.tasks]: 'CatchFishInfo',
  [WinterPart.charges]: 'RechargeGiftInfo',
} as const;

for (const [id, field] of Object.entries(fields)) {
  const part = Number(id);
  ownPart(part, {
    info: (player) => ({ [field]: isHere(player) ? rowsOf(player, part) : [] }),
    award(player, row) {
      // Outside the festival, or for a row that doesn't exist, `State` is undefined and the answer
      // is `early`. Row 0 looks at index -1 and ends there too.
      const { State } = (isHere(player) && rowsOf(player, part)[row - 1]) || {};
      if (State !== claimable) return { ResCode: State === claimed ? 'taken' : 'early' };
      // The claim goes where its counter lives: payments with the day, so that they can be claimed
      // again tomorrow, the others with the festival, as in `101 1` for the first day.
      if (part === WinterPart.charges) today(player).got.push(row);
      else festival(player).got.push(`${part} ${row}`);
      return { ResCode: 'done', ...payOut(player, awardsOf(part, row)) };
    },
  });
}
ownPart(WinterPart.packs, {
  info: (player) => ({
    TeHuiGiftInfo: winterPacks.map((pack, i) => ({ ListID: i + 1, BuyTimes: timesBought(player, pack.goods, limitOf(pack)) })),
  }),
  award: () => ({ ResCode: 'early' }),
});

/**
 * `has` is a running total that opening a box doesn't reduce, since each box compares it with its
 * own threshold. Having paid two and a half times `KEY_COSTS` gives two keys, and the rest counts
 * towards the third.
 */
const boxes = {
  keys: { all: keyBoxes, has: (player: Someone) => Math.floor(festival(player).paid / KEY_COSTS) },
  fortune: { all: fortuneBoxes, has: (player: Someone) => festival(player).fortune },
};
type Boxes = keyof typeof boxes;

// Boxes have no part of their own, so those for keys light up the payments and those for fortune
// the packs.
waitsIn('eggs', (player) => {
  const hasBox = (kind: Boxes) => tellBoxes(player, kind).some(({ GotState }) => GotState === claimable);
  const parts = Object.keys(fields).map(Number);
  const waiting = parts.filter((part) => rowsOf(player, part).some(({ State }) => State === claimable));
  return [...waiting, ...(hasBox('keys') ? [WinterPart.charges] : []), ...(hasBox('fortune') ? [WinterPart.packs] : [])];
});

// What was paid on a day counts only for that day.
mailsLeftovers(
  'eggs',
  (player) => {
    const { paid, got } = today(player);
    // `tryClaim` also marks each row that is due, so it can't be mailed twice. The numbers start
    // at 1, like the rows that players claim.
    return winterCharges.flatMap(({ need, awards }, i) => (tryClaim(got, i + 1, paid >= need) ? [] : awards));
  },
  'day',
);

// The boxes can only be opened one after the other, so all that are due are mailed together.
mailsLeftovers('eggs', (player) => {
  const { got } = festival(player);
  const rows = [WinterPart.days, WinterPart.tasks].flatMap((part) =>
    rowsOf(player, part).map(({ State, ListID }) => ({
      isDue: State === claimable,
      key: `${part} ${ListID}`,
      awards: awardsOf(part, ListID),
    })),
  );
  // This compares only the totals and skips the order. With keys for boxes 1 and 2 and neither
  // open, `tellBoxes` would call just the first claimable, but here both are due.
  const chests = (['keys', 'fortune'] as const).flatMap((kind) =>
    boxes[kind].all.map(({ at, awards }, i) => ({ isDue: boxes[kind].has(player) >= at, key: `${kind} ${i + 1}`, awards })),
  );
  const due = [...rows, ...chests].filter(({ isDue, key }) => isDue && !got.includes(key));
  // The keys are saved before the awards are returned, so another run finds nothing due. They must
  // have the form that `open` and `award` write.
  got.push(...due.map(({ key }) => key));
  return due.flatMap(({ awards }) => awards);
});

/** The winter festival. There are rewards for days, tasks, payments and packs. */
export default {
  messages: {
    SpringKeyOpenBoxInfoResp: (player) => ({ KeyCnts: boxes.keys.has(player), ListInfo: tellBoxes(player, 'keys') }),
    SpringKeyOpenBoxAwardReq: (player, { ID = 0 }) => open(player, 'keys', ID),
    SpringFuQiInfoResp: (player) => ({ FuQiCnts: boxes.fortune.has(player), ListInfo: tellBoxes(player, 'fortune') }),
    SpringFuQiAwardReq: (player, { ID = 0 }) => open(player, 'fortune', ID),
  },
} satisfies Feature;

function awardsOf(part: number, id: number): readonly Gift[] {
  if (part === WinterPart.days) return winterDays[id - 1] ?? [];
  return (part === WinterPart.tasks ? winterTasks : winterCharges)[id - 1]?.awards ?? [];
}

const isHere = ({ clock }: Someone) => calendarOf(clock).current('eggs') !== undefined;

/**
 * Day row `i` needs `i + 1` days, so after three days the first three rows are reached. The state
 * compares the exact value and only the display is rounded down: 99.5 of 100 shows 99 and is not
 * reached.
 */
function rowsOf(player: Someone, part: number) {
  const mine = festival(player);
  const row = (i: number, value: number, need: number, isClaimed: boolean) => ({
    ListID: i + 1,
    State: claimState(isClaimed, value >= need),
    UserValue: Math.floor(value),
  });
  const isClaimed = (i: number) => mine.got.includes(`${part} ${i + 1}`);
  if (part === WinterPart.days) return winterDays.map((_, i) => row(i, mine.days, i + 1, isClaimed(i)));
  if (part === WinterPart.tasks) return winterTasks.map(({ need }, i) => row(i, mine.tasks[i] ?? 0, need, isClaimed(i)));
  if (part !== WinterPart.charges) return [];
  const { paid, got } = today(player);
  return winterCharges.map(({ need }, i) => row(i, paid, need, got.includes(i + 1)));
}

/** The boxes of that kind with their states. Each can be opened only after the one before it. */
function tellBoxes(player: Someone, kind: Boxes) {
  const { got } = festival(player);
  const has = boxes[kind].has(player);
  return boxes[kind].all.map(({ at, awards }, i) => {
    // Keys count from 1, so `i` in the key names the box before this one. For the third box, `i`
    // is 2 and box 2 must be open.
    const isDue = has >= at && (i === 0 || got.includes(`${kind} ${i}`));
    const GotState = claimState(got.includes(`${kind} ${i + 1}`), isDue);
    return { ID: i + 1, Condition: at, GotState, Award: tellDuration(awards) };
  });
}

function open(player: Player, kind: Boxes, id: number): AnswerOf<'SpringKeyOpenBoxAwardReq'> {
  const box = tellBoxes(player, kind)[id - 1];
  if (!box || !isHere(player)) return { ResCode: 'tooFew' };
  if (box.GotState === claimed) return { ResCode: 'taken' };
  // A box can be ahead for two reasons: the total is too low, or the box before it is still
  // closed. The total is checked first.
  if (box.GotState === ahead) return { ResCode: boxes[kind].has(player) < box.Condition ? 'tooFew' : 'outOfTurn' };
  festival(player).got.push(`${kind} ${id}`);
  return { ResCode: 'done', ...payOut(player, boxes[kind].all[id - 1]?.awards ?? []) };
}
