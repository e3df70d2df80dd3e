import { DOLL_TIMES, dollLevels } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import type { Someone } from '../../accounts/Account';
import { spend } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { midnight } from '../../days';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give, tellDuration, together } from '../../give';
import { ofAll } from '../../ofAll';
import { diceOf } from '../../Player';
import { happenings } from '../../room/robots/rivals';
import { table } from '../../tables';
import type { World } from '../../World';
import { mailsLeftovers } from '../activities/leftovers';
import { waitsIn } from '../activities/redDots';
import { sellGoods } from '../shop/goods';
import { carnivalOf } from './record';

type Level = (typeof dollLevels)[number];

/** How many free catches a player can have at once, and after how many milliseconds there is another one. */
const [FREE, EVERY] = [3, 2 * 3600_000];
/** How many dolls a free and a paid catch bring, and how often each doll is caught. The last one is rare. */
const [few, many] = [2, 4];
const often = [20, 20, 20, 15, 15, 3];
/** How often a pack contains an extra, and for how many milliseconds the extra stays. */
const [EXTRA, STAYS] = [0.2, 3 * 60_000];
/** Milliseconds between two wins of robots, how old a listed win can be, and how many are listed. */
const [ROBOTS, TOLD, longest] = [5 * 3600_000, 3 * 86_400_000, 50];

/** What each doll becomes in a pack that costs so many yuan. */
const becomes: readonly ((price: number) => Gift)[] = [
  (price) => [ItemId.Gold, 60_000 * price],
  (price) => [ItemId.Diamonds, 3 * price],
  (price) => [ItemId.FateHourglass, Math.ceil(price / 15)],
  (price) => [ItemId.Lock, Math.ceil(price / 4)],
  (price) => [ItemId.Rage, Math.ceil(price / 4)],
  (price) => [ItemId.GoldBullet, Math.ceil(price / 80)],
];
/** How much gold is in every pack for each yuan of its price. */
const always = 150_000;

const levelOf = (goods: number) => dollLevels.find((level) => level.goods === goods);
/** The price in yuan. */
const priceOf = (goods: number) => (table('CfgPreferential').find(({ id }) => id === goods)?.pay_money ?? 0) / 10;

function machineOf(player: Someone, { goods }: Level) {
  const { machines } = carnivalOf(player);
  machines[goods] ??= { pack: [], extra: [], until: 0, bought: 0, steps: 0 };
  return machines[goods];
}

const hasPool = (who: Someone, level: Level) => machineOf(who, level).steps >= DOLL_TIMES;

waitsIn('carnival', (player) => dollLevels.some((level) => hasPool(player, level)));
mailsLeftovers('carnival', (who, world) =>
  dollLevels.flatMap((level): Gift[] => (hasPool(who, level) ? [[ItemId.Gold, openPool(who, world, level)]] : [])),
);

sellGoods((id, buyer) => {
  const level = levelOf(id);
  if (!level) return undefined;
  const machine = machineOf(buyer, level);
  const { pack, extra, until, bought, steps } = machine;
  return {
    items: buyer.clock.now() < until ? [...pack, ...extra] : pack,
    kind: OfferFamily.Dolls,
    isOfRooms: true,
    // The player's machine has a limit of its own.
    limit: { times: 1000, each: 'carnival' },
    isClosed: pack.length === 0 || bought >= DOLL_TIMES || steps >= DOLL_TIMES,
    paid() {
      machine.bought++;
      machine.steps++;
    },
  };
});

/** A machine with dolls. Those that a player catches become the contents of a pack. Buying packs opens the pool of their level. */
export default {
  messages: {
    XianWaInfoReq(player, { ID = 0 }) {
      const level = levelOf(ID);
      if (!level) return { ID };
      const now = player.clock.now();
      const { pack, extra, until, bought, steps } = machineOf(player, level);
      const wait = Math.max(0, carnivalOf(player).freeAt - now);
      return {
        ID,
        LeftBuyTimes: steps,
        BuyTimes: bought,
        CfgProp: tellDuration(pack),
        VariantCfgProp: tellDuration(now < until ? extra : []),
        VariantLeftSeconds: Math.max(0, Math.ceil((until - now) / 1000)),
        LeftTimes: FREE - Math.ceil(wait / EVERY),
        LeftSeconds: Math.ceil((wait % EVERY || (wait && EVERY)) / 1000),
        GrandPrix: poolAt(player.world, level, now),
      };
    },
    XianWaGetReq(player, { ID = 0, Type = 1 }) {
      const { account, clock, dice } = player;
      const level = levelOf(ID);
      if (!level || !calendarOf(clock).isOpen('carnival')) return { ResCode: 'failed', ID };
      const machine = machineOf(player, level);
      if (machine.steps >= DOLL_TIMES) return { ResCode: 'poolFirst', ID };
      const isPaid = Type === 2;
      if (isPaid ? !spend(account, { ID: ItemId.Diamonds, Counts: level.cost }) : !takeFree(player)) return { ResCode: 'failed', ID };
      const WaWaID = becomes.map(() => 0);
      for (let i = 0; i < (isPaid ? many : few); i++) {
        const doll = dice.weigh([...often.keys()], (one) => often[one] ?? 0) ?? 0;
        WaWaID[doll] = (WaWaID[doll] ?? 0) + 1;
      }
      const price = priceOf(ID);
      const gifts = becomes.flatMap((gift, i): Gift[] => {
        const [item, count] = gift(price);
        return WaWaID[i] ? [[item, count * WaWaID[i]]] : [];
      });
      machine.pack = together([[ItemId.Gold, always * price], ...gifts]);
      machine.bought = 0;
      const isGreat = dice.random() < EXTRA;
      machine.extra = isGreat ? [[ItemId.TreasureChest, Math.ceil(price / 30)]] : [];
      machine.until = isGreat ? clock.now() + STAYS : 0;
      tellDeed(player, { what: 'draw', where: 'carnival', count: 1 });
      return { ResCode: 'done', ID, Diamond: account.profile.Diamond, WaWaID };
    },
    XianWaAwardReq(player, { ID = 0 }) {
      const level = levelOf(ID);
      if (!level || !hasPool(player, level)) return { ResCode: 'failed', ID };
      const Score = openPool(player, player.world, level);
      give(player, [[ItemId.Gold, Score]]);
      return { ResCode: 'done', ID, Score };
    },
    XianWaAwardHistoryReq({ world, clock }, { ID = 0 }) {
      const level = levelOf(ID);
      if (!level) return {};
      const now = clock.now();
      const { start = 0 } = calendarOf(clock).latest('carnival') ?? {};
      const robots = happenings(`dolls ${ID}`, ROBOTS, Math.max(now - TOLD, start * 1000), now).map(({ at, who, luck }) => {
        const ratio = partOf(level, luck);
        return { at, name: who.account.profile.NickName, ratio, score: Math.floor(fullAt(level, at) * ratio) };
      });
      return {
        AwardHistory: [...winsOfAll(world, ID), ...robots]
          .sort((a, b) => b.at - a.at)
          .slice(0, longest)
          .map(({ at, name, ratio, score }) => ({ Date: Math.floor(at / 1000), Nickname: name, Ratio: ratio, Score: score })),
      };
    },
  },
} satisfies Feature;

const partOf = ({ share: [least, most] }: Level, luck: number): number =>
  Math.round((least + (most - least) * luck ** 2) * 10_000) / 10_000;

const winsOfAll = ofAll((who, goods: number) =>
  carnivalOf(who)
    .wins.filter((win) => win.goods === goods)
    .map((win) => ({ ...win, name: who.account.profile.NickName })),
);

/** The pool without any wins. It grows during the day. */
const fullAt = ({ pool }: Level, now: number): number => pool * (0.7 + (0.3 * (now - midnight(now))) / 86_400_000);

/** The pool without what players have won today. */
function poolAt(world: World, level: Level, now: number): number {
  const won = winsOfAll.afresh(world, level.goods).filter(({ at }) => at >= midnight(now));
  return Math.floor(won.reduce((left, { ratio }) => left * (1 - ratio), fullAt(level, now)));
}

/** Takes the player's share of the level's pool, for having bought enough packs, and returns the gold. */
function openPool(who: Someone, world: World, level: Level): number {
  machineOf(who, level).steps = 0;
  const now = who.clock.now();
  const ratio = partOf(level, diceOf(who.account).random());
  const score = Math.floor(poolAt(world, level, now) * ratio);
  carnivalOf(who).wins.push({ at: now, goods: level.goods, ratio, score });
  return score;
}

function takeFree(player: Someone): boolean {
  const mine = carnivalOf(player);
  const now = player.clock.now();
  const next = Math.max(now, mine.freeAt) + EVERY;
  if (next - now > FREE * EVERY) return false;
  mine.freeAt = next;
  return true;
}
