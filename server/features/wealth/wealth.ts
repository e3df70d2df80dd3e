import type { AnswerOf } from '#proto/answers';
import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { goldOf } from '#rules/wealth';
import type { Account } from '../../accounts/Account';
import { spend } from '../../accounts/award';
import type { Feature } from '../../Feature';
import { type Gift, give, together } from '../../give';
import { gather, levelOf, wealth, wisdom } from '../../keptForRooms/wealth';
import type { Player } from '../../Player';
import { table } from '../../tables';
import { purchases } from '../shop/purchases';

/** From this cannon multiple on, players can wake their god of wealth. */
const ActiveCannon = 1000;
/** The columns of the two funds for each order, as they are sold: first the deluxe one, then the usual one. */
const tracks = ['HighAward', 'LowAward'] as const;

/** The players' gods of wealth. They gather gold, grow with experience that falls from fish, and have funds that pay as they grow. */
export default {
  messages: {
    WealthInfoResp: (player) => infoOf(player),
    WealthActiveResp(player) {
      wake(player);
      return {};
    },
    WealthGetScoreResp: (player) => collect(player),
    WealthLevelUpResp: (player) => grow(player),
    WealthOrderUpResp: (player) => rise(player),
    WealthfundItem: (player) => ({ WealthFunds: fundsOf(player.account) }),
    WealthFundAwardReq: (player, request) => payFund(player, request),
  },
} satisfies Feature;

function infoOf({ account, clock }: Player): Draft<ResponseOf<'WealthInfoResp'>> {
  const { ActiveStatus, Level, Order, Seconds, TotalSeconds } = gather(account, clock.now());
  return { ActiveStatus, ActiveCannon, Level, Order, Experience: wisdom(account), ...wholeSeconds({ Seconds, TotalSeconds }) };
}

function wake({ account, clock }: Player): void {
  const god = gather(account, clock.now());
  if (god.ActiveStatus === 1 || account.profile.Cannon < ActiveCannon) return;
  Object.assign(god, { ActiveStatus: 1, counted: clock.now() });
}

/** Pays the gold that has been gathered. */
function collect(player: Player): Draft<ResponseOf<'WealthGetScoreResp'>> {
  const god = gather(player.account, player.clock.now());
  const level = levelOf(god.Level);
  const Score = level ? goldOf(level, god.Seconds) : 0;
  if (Score > 0) give(player, [[ItemId.Gold, Score]]);
  god.Seconds = 0;
  return { Score, ...wholeSeconds(god) };
}

/** Raises the god by as many levels as there is experience for, but not beyond the order that he has reached. */
function grow(player: Player): AnswerOf<'WealthLevelUpResp'> {
  const { account } = player;
  const god = gather(account, player.clock.now());
  const awards: Gift[] = [];
  const before = god.Level;
  for (;;) {
    const next = levelOf(god.Level + 1);
    if (god.ActiveStatus !== 1 || !next || next.Stage > god.Order) break;
    if (!spend(account, { ID: ItemId.WealthExperience, Counts: levelOf(god.Level)?.Exp ?? 0 })) break;
    god.Level++;
    awards.push(...next.LevelAward);
  }
  const answer = { Level: god.Level, Experience: wisdom(account) };
  return god.Level === before ? { ResCode: 'refused', ...answer } : { ResCode: 'done', ...answer, Award: give(player, together(awards)) };
}

/** Raises the god to the next order, if he has reached the last level of the current one. */
function rise({ account }: Player): AnswerOf<'WealthOrderUpResp'> {
  const god = wealth(account);
  const isAtEnd = god.ActiveStatus === 1 && (levelOf(god.Level + 1)?.Stage ?? 0) > god.Order;
  if (isAtEnd) god.Order++;
  return { ResCode: isAtEnd ? 'done' : 'refused', Order: god.Order };
}

const funds = () => table('CfgPreferential').filter(({ type }) => type === OfferFamily.WealthFunds);

function fundsOf(account: Account): Draft<ResponseOf<'WealthfundItem'>['WealthFunds'][number]>[] {
  const { paid } = wealth(account);
  const { FirstRecharge } = purchases(account);
  const offers = funds();
  return Array.from({ length: offers.length / tracks.length }, (_, i) => {
    const goods = offers.slice(tracks.length * i, tracks.length * (i + 1)).map(({ id }) => id);
    return { Order: i + 1, Level: goods.map((id) => paid[id] ?? 0), Status: goods.map((id) => Number(FirstRecharge.includes(id))) };
  });
}

/** Pays everything that a bought fund owes up to the god's level. If that is nothing, the answer contains no award. */
function payFund(player: Player, { Order = 0, Type = 0 }): Draft<ResponseOf<'WealthFundAwardReq'>> {
  const { account } = player;
  const track = tracks[Type - 1];
  const offer = funds()[tracks.length * (Order - 1) + Type - 1];
  const god = wealth(account);
  const before = god.paid[offer?.id ?? 0] ?? 0;
  const due = table('CfgCsjj').filter((row) => row.Type === Order && row.Level > before && row.Level <= god.Level);
  if (!track || !offer || due.length === 0 || !purchases(account).FirstRecharge.includes(offer.id)) return { Order, Type, Level: before };
  const Level = due.at(-1)?.Level ?? before;
  god.paid[offer.id] = Level;
  return { Order, Type, Level, Award: give(player, [[ItemId.Gold, due.reduce((sum, row) => sum + row[track][1], 0)]]) };
}

const wholeSeconds = ({ Seconds, TotalSeconds }: { Seconds: number; TotalSeconds: number }) => ({
  Seconds: Math.floor(Seconds),
  TotalSeconds: Math.floor(TotalSeconds),
});
