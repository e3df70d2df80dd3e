import type { AnswerOf } from '#proto/answers';
import { ChargeKind } from '#rules/ChargeKind';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { bonusCards } from '#rules/shop/bonusCards';
import { type Account, kept } from '../../accounts/Account';
import { type Award, award, isMoney, spend } from '../../accounts/award';
import { bag, holds, lend } from '../../accounts/bag';
import { tellDeed } from '../../deeds';
import { tellDuration } from '../../give';
import { isAwake, levelOf, wealth } from '../../keptForRooms/wealth';
import { type Player, playerOf } from '../../Player';
import { comesWith } from '../../room/rewards/unlocks';
import { tablesOf } from '../../room/Tables';
import { table } from '../../tables';
import type { World } from '../../World';
import { bonusOf } from '../artifacts/bonus';
import { tellSwitches } from '../client/switches';
import { purchases } from './boughtOnce';
import type { Goods } from './goods';
import { countSale } from './limits';

type Charge = AnswerOf<'ChargeInLobbery'>;

/** They fetch what they bring by a message of their own. */
const luckyMoney = [OfferFamily.LuckyDice, OfferFamily.LuckyWheel];

/** Purchases that the player hasn't heard of yet, and draws that were told but not taken: the connection may have been lost. */
const unheard = kept('charges', () => ({ waiting: [] as Charge[], untaken: [] as Charge[] }));

/** What a payment brings; `Expire` tells for how many seconds. */
type Items = Award[];

/**
 * The player has paid: gives what was bought, and tells it now or at the next login. `withVouchers`: their money was counted when
 * they were bought.
 */
export function charge(world: World, account: Account, goods: Goods, withVouchers = false): void {
  const { id, price, kind, limit, cannon = 0, isOfRooms = false } = goods;
  const { profile } = account;
  const before = { ...profile };
  const inside = tellDuration(goods.items).Info;
  // What is free uses up no card.
  const { items: bought, card } = price.Pay > 0 ? withBonus(account, inside, kind, price.Pay / 10, world.clock.now()) : { items: inside };
  // Clients put on the last cannon, which is to be the one that was bought.
  const items = bought.toSpliced(-1, 0, ...comesWith(account, cannon));
  const place = tablesOf(world).placeOf({ account });
  // Whose seat is kept is on the way back to it.
  const isPlaying = place !== undefined;
  const isDraw = luckyMoney.includes(kind);
  if (!isDraw) hand(account, items, world.clock.now());
  const paid = withVouchers ? 0 : price.Pay / 10;
  profile.TotalRecharge += paid;
  const reached = table('CfgVipPower').findLast(({ Recharge }) => Recharge <= profile.TotalRecharge);
  profile.VipLevel = Math.max(profile.VipLevel, reached?.vipLevel ?? 0);
  profile.Cannon = Math.max(profile.Cannon, cannon);
  const buyer = { account, clock: world.clock };
  countSale(buyer, id, limit);
  const { FirstRecharge } = purchases(account);
  if (!FirstRecharge.includes(id)) FirstRecharge.push(id);
  goods.paid?.(buyer);
  tellDeed(buyer, { what: 'buy', goods: id, price: paid });
  if (profile.VipLevel > before.VipLevel) tellDeed(buyer, { what: 'reach', goal: 'vip', value: profile.VipLevel });
  if (profile.Cannon > before.Cannon) tellDeed(buyer, { what: 'reach', goal: 'multiple', from: before.Cannon, value: profile.Cannon });

  const told: Charge = {
    Type: kind,
    UserID: account.id,
    Score: profile.Score,
    Diamond: profile.Diamond,
    SMoney: profile.SMoney,
    VipLevel: profile.VipLevel,
    Recharge: profile.TotalRecharge,
    Cannon: profile.Cannon,
    CfgExpireAward: { Info: isDraw ? [] : items },
    BackPack: { Info: countsOf(account, card ? [...items, { ID: card, Counts: 0 }] : items) },
  };
  const player = playerOf(account);
  // Nobody draws at a table.
  if (!player || (isPlaying && isDraw)) unheard(account).waiting.push(told);
  else if (isDraw) unheard(account).untaken.push(told);
  // There the purse is the seat's: it takes the gold by itself.
  if (isPlaying || isOfRooms) player?.send('ChargeInGame', { ...told, Award: isDraw ? [] : items.filter(({ ID }) => ID === ItemId.Gold) });
  else player?.send('ChargeInLobbery', told);
  if (player && profile.Cannon > before.Cannon) tellSwitches(player);
  // The whole table sees what the seat has a right to now.
  if (place) place.table.tellCannon(place.seat);
  world.accounts.save(account);
}

function hand(account: Account, items: Items, now: number): void {
  award(
    account,
    items.filter(({ Expire }) => !Expire),
  );
  for (const { ID, Expire } of items) if (Expire) lend(account, ID, Expire, now);
}

/** After a login: what was paid while the player was away. The balances of the login know of it. */
export function tellUnheard(player: Player): void {
  const mine = unheard(player.account);
  const isDraw = ({ Type }: Charge) => luckyMoney.includes(Type ?? 0);
  const others = mine.waiting.filter((told) => !isDraw(told));
  mine.waiting = [...mine.waiting.filter(isDraw), ...mine.untaken.splice(0)];
  for (const told of others) player.send('ChargeInLobberyAgain', { ...told, Cached: 1 });
}

/** Draws wait until the player is in the lobby. At a table nothing would show what they bring. */
export function tellDraws(player: Player): void {
  if (tablesOf(player.world).placeOf(player)) return;
  const mine = unheard(player.account);
  mine.untaken.push(...mine.waiting);
  for (const told of mine.waiting.splice(0)) player.send('ChargeInLobberyAgain', { ...told, Cached: 1 });
}

/** Those that were told on the player's way to a table are told again in the lobby. True if there is nothing to draw at now. */
export function putOffDraws(player: Player): boolean {
  if (!tablesOf(player.world).placeOf(player)) return false;
  const mine = unheard(player.account);
  mine.waiting.push(...mine.untaken.splice(0));
  return true;
}

/** The player has taken a draw that was sold as these goods. */
export function drawTaken(account: Account, goods: number): void {
  const { untaken } = unheard(account);
  const kind = table('CfgPreferential').find(({ id }) => id === goods)?.type;
  const place = untaken.findIndex(({ Type }) => Type === kind);
  if (place >= 0) untaken.splice(place, 1);
}

/**
 * A card, the VIP level, wings and an artifact add to gold that is bought. The best card is used up by it. The god of wealth adds his
 * own multiple of what was paid.
 */
function withBonus(account: Account, items: Items, kind: number, yuan: number, now: number): { items: Items; card?: number } {
  const place = items.findIndex(({ ID }) => ID === ItemId.Gold);
  // What comes out of the piggy bank was the player's before.
  if (place < 0 || kind === ChargeKind.Hammers) return { items };
  const [card, part = 0] = bonusCards.find(([one]) => holds(account, one, now)) ?? [];
  if (card) spend(account, { ID: card, Counts: 1 });
  const percent = table('CfgAddtip')
    .filter(({ Type, Value }) => (Type === 1 ? Value === account.profile.VipLevel : holds(account, Value, now)))
    .reduce((sum, { Addnum }) => sum + Addnum, 0);
  const more = 1 + part + percent / 100 + bonusOf(account, 'charge');
  const blessing = isAwake(account) ? (levelOf(wealth(account).Level)?.ExtraAddition ?? 0) * yuan : 0;
  const sumOf = (Counts: number, i: number) => Math.round(Counts * more + (i === place ? blessing : 0));
  return { card, items: items.map((item, i) => (item.ID === ItemId.Gold ? { ...item, Counts: sumOf(item.Counts, i) } : item)) };
}

/** As the bag has them now. */
function countsOf(account: Account, items: Items) {
  const { items: counts, expires } = bag(account);
  return items.filter(({ ID }) => !isMoney(ID)).map(({ ID }) => ({ ID, Counts: counts[ID] ?? 0, Expire: expires[ID] }));
}
