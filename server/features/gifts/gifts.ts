/*
 * Runs the gift shop's requests. An exchange passes through checks of the gift, the address, the
 * VIP level, ownership and stock or tokens. Then the price is taken, the order is remembered, and
 * an item is given at once. Remembered orders feed back into the stock and the limits that the
 * next exchange is checked against, so nothing may be remembered before it is paid for.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, RequestOf, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { verifyPhoneNum } from '#rules/typed';
import type { Account } from '../../accounts/Account';
import { spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { type Money, pay } from '../../accounts/purse';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { give, refuseOwned, tellDuration } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { switchOf } from '../client/switchValues';
import { atOnce, byPost, type Gift, giftInfoOf, giftOf, gifts, leastVip, ORDERED, toChat } from './catalogue';
import { newsOf, recordsOf, remember, soldOf, spentToday } from './orders';

/**
 * The `Type` of a request that pays with tokens. Any other value is an ordinary exchange.
 */
const byTokens = 2;
/** How many coupons a player can spend on goods in a day, and how many all players together until the shelves are filled again. */
const [ownLimit, limitOfAll] = [100_000, 1_000_000];

/** The gift shop: items and goods for coupons, pearls and tokens. No goods are really sent, so no address is kept. */
export default {
  messages: {
    GiftInfo: (player) => giftInfoOf(player.account),
    GiftUserStockInfo: (player) => stockFor(player),
    GiftExchange: (player, request) => redeem(player, request),
    GiftExchangeRecord: (player) => recordsOf(player.account, player.clock.now()),
    AllGiftExchangeRecord: (player) => newsOf(player.world, player.clock.now()),
    PhoneBillConvertReq(player, { PropID = 0, PhoneNumber = '', PropCount = 1 }) {
      const { account } = player;
      if (PropID !== ItemId.CreditCard || PropCount < 1) throw new Refusal(ErrorCodeType.Prop_No_Prop);
      // The number is checked before the cards are spent, so a mistyped one costs nothing.
      if (!verifyPhoneNum(PhoneNumber)) throw new Refusal(ErrorCodeType.Retry);
      if (!spend(account, { ID: PropID, Counts: PropCount })) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      return { PropID, PropCount: bag(account).items[PropID] };
    },
  },
} satisfies Feature;

/** How many goods are left, and how many coupons may still be spent on them. */
function stockFor({ account, world, clock }: Player) {
  // Counts what players and robots took since the shelves were last filled.
  const sold = soldOf(world, clock.now());
  // Orders by tokens go on when a shelf is empty, so more can be sold than were in stock.
  // `StockUsed` stops at the stock: 9 mugs taken of 8 are told as 8.
  const StckData = gifts.flatMap(({ id: ID, stock: StockSys }) =>
    StockSys ? [{ ID, StockSys, StockUsed: Math.min(sold.get(ID) ?? 0, StockSys) }] : [],
  );
  return {
    BlackType: 0,
    BlackQuota: [0, 0, 0],
    ExchangeValue: [spentToday({ account, clock }).coupons, 0],
    LimitExchange: ownLimit,
    SpreaderValueLimit: limitOfAll,
    SpreaderValue: gifts.reduce((sum, { id, stock, price }) => sum + (stock ? (price.coupons ?? 0) * (sold.get(id) ?? 0) : 0), 0),
    StckData,
  } satisfies Draft<ResponseOf<'GiftUserStockInfo'>>;
}

function redeem(player: Player, request: RequestOf<'GiftExchange'>): Draft<ResponseOf<'GiftExchange'>> {
  const { account, clock } = player;
  const { profile } = account;
  const gift = giftOf(request.ID ?? 0);
  const isByTokens = request.Type === byTokens;
  // Unknown gifts, gifts listed in the switch and incomplete addresses all get the same answer.
  if (!gift || switchOf(account, 'PropGiftShow').includes(gift.id) || !isAddressed(gift, request)) throw new Refusal(ErrorCodeType.Retry);
  // The stricter of two levels counts, that of the whole shop or that of this gift.
  if (profile.VipLevel < Math.max(switchOf(account, 'gift'), leastVip(gift))) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
  if (gift.item) refuseOwned(player, gift.item);
  // Paying with tokens skips the stock and both coupon limits, and is held to a daily limit of
  // tokens instead.
  if (isByTokens) checkTokens(player, gift);
  else if (gift.stock) checkStock(player, gift);
  take(account, gift, isByTokens);

  const spent = spentToday(player);
  // `spent` is the kept object itself, so adding to it changes what later checks see. Only goods
  // with stock count towards the coupon limit, and they do so even when tokens are paid too.
  if (gift.stock) spent.coupons += gift.price.coupons ?? 0;
  if (isByTokens) spent.tokens += gift.price.tokens ?? 0;
  remember(account, gift, clock.now(), player.dice.random);
  tellDeed(player, { what: 'redeem' });
  // Clients themselves add diamonds and tokens to the balance in this answer, so it is read before these are given. Gold and coupons must
  // be included.
  const { Diamond, YiLingCounts } = profile;
  const [Prop] = gift.item ? give(player, [gift.item]).Info : [{ ID: ORDERED, Counts: 1 }];
  const [PropCfg] = gift.item ? tellDuration([gift.item]).Info : [Prop];
  const { Lottery, Score, FishScore: Integral } = profile;
  return { Lottery, Score, Diamond, Integral, YiLingCounts, Prop, PropCfg };
}

/** Whether the request says where the goods should be sent. */
function isAddressed({ delivery }: Gift, { Phone = '', Address = '' }: RequestOf<'GiftExchange'>): boolean {
  if (delivery === atOnce) return true;
  // A chat account can have any form, so it only mustn't be empty. Phone credit and parcels need a
  // valid number, and parcels also an address that isn't just spaces.
  if (delivery === toChat) return Phone !== '';
  return verifyPhoneNum(Phone) && (delivery !== byPost || Address.trim() !== '');
}

function checkStock(player: Player, { id, price: { coupons = 0 } }: Gift): void {
  const { StckData, ExchangeValue, SpreaderValue } = stockFor(player);
  const [spent = 0] = ExchangeValue;
  const shelf = StckData.find(({ ID }) => ID === id);
  if ((shelf?.StockUsed ?? 0) >= (shelf?.StockSys ?? 0)) throw new Refusal(ErrorCodeType.Gift_Exchange_Stock_NoEnough);
  // Reaching the limit exactly is allowed. With 99,600 spent, a mug for 400 still passes, but with
  // 99,700 it doesn't. The limit for all players works the same way.
  if (spent + coupons > ownLimit) throw new Refusal(ErrorCodeType.Gift_Exchange_UserStock_NoEnough);
  if (SpreaderValue + coupons > limitOfAll) throw new Refusal(ErrorCodeType.Gift_Exchange_SpreaderStock_NoEnough);
}

function checkTokens(player: Player, { price: { tokens } }: Gift): void {
  // The second entry of the switch is the daily limit of tokens. If it is missing, the limit is 0
  // and every order by tokens is refused.
  const [, limit = 0] = switchOf(player.account, 'TokenOpen');
  // Only goods have a price in tokens, so items can't be had this way.
  if (!tokens) throw new Refusal(ErrorCodeType.YiLing_Exchange_OFF);
  if (spentToday(player).tokens + tokens > limit) throw new Refusal(ErrorCodeType.YiLing_Exchange_Limit_Max);
}

/** Takes the whole price, or throws if anything is missing. */
function take(account: Account, { price }: Gift, isByTokens: boolean): void {
  const { coupons = 0, pearls = 0, gold = 0, tokens = 0 } = price;
  // The order decides which error a player sees who lacks several things. Tokens come on top of
  // the coupons and don't replace them.
  const costs: readonly (readonly [Money, number, ErrorCodeType])[] = [
    ['Lottery', coupons, ErrorCodeType.Prop_Not_Enough],
    ['FishScore', pearls, ErrorCodeType.Gift_Exchange_Integral_NoEnough],
    ['Score', gold, ErrorCodeType.Gold_Min_Limit],
    ['YiLingCounts', isByTokens ? tokens : 0, ErrorCodeType.YiLing_Exchange_NoEnough],
  ];
  // All balances are checked before the first payment. In a single loop, a player short of gold
  // would already have lost the pearls.
  for (const [money, cost, code] of costs) if (account.profile[money] < cost) throw new Refusal(code);
  for (const [money, cost] of costs) pay(account, money, cost);
}
