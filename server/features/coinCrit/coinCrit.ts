import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { pick } from '#rules/pick';
import type { OfferRow } from '#rules/Tables';
import { seeded } from '../../../tools/seeded';
import { kept } from '../../accounts/Account';
import { award } from '../../accounts/award';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { ofAll } from '../../ofAll';
import { diceOf, type Player } from '../../Player';
import { Dice } from '../../room/Dice';
import { happenings } from '../../room/robots/rivals';
import { tablesOf } from '../../room/Tables';
import { table } from '../../tables';
import { familyOf } from '../shop/families';
import { timesBought } from '../shop/limits';

/** Robots buy packs, too: one every so many milliseconds. */
const APART = 20 * 60_000;
const mostTold = 20;

interface Crit {
  goods: number;
  multiple: number;
  time: number;
}

/** Packs whose gold hasn't been paid yet, and the player's latest ones. */
const crits = kept('coinCrit', () => ({ waiting: [] as Crit[], won: [] as Crit[] }));

const wonByAll = ofAll(({ account }) => crits(account).won.map((crit) => ({ ...crit, name: account.profile.NickName ?? '' })));

const packs = (): OfferRow[] => table('CfgPreferential').filter(({ type }) => type === OfferFamily.Crits);

const goldOf = ({ goods, multiple }: Pick<Crit, 'goods' | 'multiple'>) =>
  Number(packs().find(({ id }) => id === goods)?.gift_desc3 ?? 0) * multiple;

/** How often a multiple is drawn, compared with the others. Without a crit, the gold stays as it is. */
const critWeight = (multiple: number): number => 0.6 ** (multiple - 2);

/** Draws the multiple, up to the greatest that the pack can have. */
const draw = ({ gift_desc2 }: OfferRow, dice: Dice): number =>
  dice.weigh(
    Array.from({ length: Number(gift_desc2) - 1 }, (_, i) => i + 2),
    critWeight,
  ) ?? 1;

followDeeds(({ account, clock }, deed) => {
  const pack = deed.what === 'buy' ? packs().find(({ id }) => id === deed.goods) : undefined;
  if (!pack) return;
  crits(account).waiting.push({ goods: pack.id, multiple: draw(pack, diceOf(account)), time: clock.now() });
});

/** Packs of gold with a crit, which multiplies the gold. It is drawn when the pack is paid. */
export default {
  /** Pays for packs whose gold was never asked for, because the connection was lost. */
  welcomed(player) {
    while (crits(player).waiting.length > 0) player.send('CriticalGiftScoreResp', pay(player));
  },
  messages: {
    CriticalGiftTimesResp(player) {
      const { limit } = familyOf(OfferFamily.Crits);
      const Info = packs().map(({ id }) => ({ GoodsId: id, BuyTimes: timesBought(player, id, limit), TotalTimes: limit.times }));
      return { Info };
    },
    CriticalGiftScoreResp: (player) => (crits(player).waiting.length > 0 ? pay(player) : undefined),
    CriticalGiftLogResp({ world, clock }) {
      const now = clock.now();
      const robots = happenings('coin crit', APART, now - mostTold * APART, now).map(({ at, who, luck }) => {
        const pack = pick(packs(), luck ** 2) as OfferRow;
        const dice = new Dice(seeded(at));
        return { goods: pack.id, multiple: draw(pack, dice), time: at, name: who.account.profile.NickName ?? '' };
      });
      const latest = [...wonByAll(world), ...robots].sort((a, b) => b.time - a.time).slice(0, mostTold);
      return { Log: latest.map((crit) => [crit.name.replaceAll(',', ' '), crit.goods, crit.multiple, goldOf(crit)].join(',')) };
    },
  },
} satisfies Feature;

function pay(player: Player) {
  const mine = crits(player);
  const crit = mine.waiting.shift() as Crit;
  mine.won = [crit, ...mine.won].slice(0, 3);
  const Score = goldOf(crit);
  award(player.account, [{ ID: ItemId.Gold, Counts: Score }]);
  const pack = packs().find(({ id }) => id === crit.goods);
  // In the lobby, the purchase itself has already shown what else was in the pack.
  const isAtTable = tablesOf(player.world).placeOf(player) !== undefined;
  const Info = isAtTable ? (pack?.prize ?? []).map(([ID, Counts]) => ({ ID, Counts: Number(Counts) })) : [];
  return { GoodsId: crit.goods, Multiple: crit.multiple, Score, AddScore1: 0, AddScore2: 0, Award: { Info } };
}
