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
import type { Goods } from './goods';
import { countSale } from './limits';
import { purchases } from './purchases';

type Charge = AnswerOf<'ChargeInLobbery'>;

/** These bring a draw. Clients fetch what it brings with a message of its own. */
const luckyMoney = [OfferFamily.LuckyDice, OfferFamily.LuckyWheel];

/**
 * Purchases that the player hasn't been told of yet, and draws that were told but not used. They are told again later, because the
 * connection may have been lost.
 */
const unheard = kept('charges', () => ({ waiting: [] as Charge[], untaken: [] as Charge[] }));

/** The purchases that a player was told of, with the number of packets that the client had sent by then. */
const toldTo = new WeakMap<Player, { told: Charge; packets: number }[]>();

/** What a payment brings. `Expire` is for how many seconds an item lasts. */
type Items = Award[];

/**
 * To be called when a player has paid. Gives what was bought, and tells the player now or at the next login. Money for vouchers was counted
 * when they were bought, so with `withVouchers` it isn't counted again.
 */
export function charge(world: World, account: Account, goods: Goods, withVouchers = false): void {
  const { id, price, kind, limit, cannon = 0, isOfRooms = false } = goods;
  const { profile } = account;
  const before = { ...profile };
  const inside = tellDuration(goods.items).Info;
  // Free goods use up no bonus card.
  const { items: bought, card } = price.Pay > 0 ? withBonus(account, inside, kind, price.Pay / 10, world.clock.now()) : { items: inside };
  // Clients put on the last cannon in the list, so the bought one must come last.
  const items = bought.toSpliced(-1, 0, ...comesWith(account, cannon));
  const place = tablesOf(world).placeOf({ account });
  // A player whose seat is kept is about to reconnect, and counts as playing.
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
  // Clients can't show a draw at a table.
  if (!player || (isPlaying && isDraw)) unheard(account).waiting.push(told);
  else if (isDraw) unheard(account).untaken.push(told);
  else toldTo.set(player, [...(toldTo.get(player) ?? []), { told, packets: player.packets }]);
  // At a table the gold goes into the seat's purse, so clients are told of it separately.
  if (isPlaying || isOfRooms) player?.send('ChargeInGame', { ...told, Award: isDraw ? [] : items.filter(({ ID }) => ID === ItemId.Gold) });
  else player?.send('ChargeInLobbery', told);
  if (player && profile.Cannon > before.Cannon) tellSwitches(player);
  // The purchase may change what the seat is allowed to do, so the whole table is told.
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

/**
 * To be called when a player leaves. If the client has sent nothing since it was told of a purchase, the connection may have been lost
 * before, for example while a phone showed the payment page.
 */
export function doubtTold(player: Player): void {
  const doubtful = (toldTo.get(player) ?? []).filter(({ packets }) => packets === player.packets);
  unheard(player.account).waiting.push(...doubtful.map(({ told }) => told));
}

/** To be called after a login. Tells the player what was paid in the meantime. The balances in the login's answer already include it. */
export function tellUnheard(player: Player): void {
  const mine = unheard(player.account);
  const isDraw = ({ Type }: Charge) => luckyMoney.includes(Type ?? 0);
  const others = mine.waiting.filter((told) => !isDraw(told));
  mine.waiting = [...mine.waiting.filter(isDraw), ...mine.untaken.splice(0)];
  for (const told of others) player.send('ChargeInLobberyAgain', { ...told, Cached: 1 });
}

/** Tells the player of paid draws, unless the player is at a table, where clients couldn't show what they bring. */
export function tellDraws(player: Player): void {
  if (tablesOf(player.world).placeOf(player)) return;
  const mine = unheard(player.account);
  mine.untaken.push(...mine.waiting);
  for (const told of mine.waiting.splice(0)) player.send('ChargeInLobberyAgain', { ...told, Cached: 1 });
}

/** Returns whether the player is at a table and can't draw now. Draws that were told already are then told again in the lobby. */
export function putOffDraws(player: Player): boolean {
  if (!tablesOf(player.world).placeOf(player)) return false;
  const mine = unheard(player.account);
  mine.waiting.push(...mine.untaken.splice(0));
  return true;
}

/** To be called when the player has used a draw that was sold as these goods. */
export function drawTaken(account: Account, goods: number): void {
  const { untaken } = unheard(account);
  const kind = table('CfgPreferential').find(({ id }) => id === goods)?.type;
  const place = untaken.findIndex(({ Type }) => Type === kind);
  if (place >= 0) untaken.splice(place, 1);
}

/**
 * Adds to bought gold: a bonus card, the VIP level, wings and an artifact raise it. The player's best card is used up by that. The god of
 * wealth adds his own multiple of the price.
 */
function withBonus(account: Account, items: Items, kind: number, yuan: number, now: number): { items: Items; card?: number } {
  const place = items.findIndex(({ ID }) => ID === ItemId.Gold);
  // Gold from the piggy bank already belonged to the player.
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

/** How many of these items are in the bag now. */
function countsOf(account: Account, items: Items) {
  const { items: counts, expires } = bag(account);
  return items.filter(({ ID }) => !isMoney(ID)).map(({ ID }) => ({ ID, Counts: counts[ID] ?? 0, Expire: expires[ID] }));
}
