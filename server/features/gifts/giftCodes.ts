/*
 * Exchanges typed codes for gifts. A code is upper-cased, looked up in a fixed record, and claimed
 * in a list kept with the account, so each account gets its gift once. Codes that don't exist use
 * up an hourly allowance, and once that is gone, valid codes are refused too.
 */
import type { AnswerOf } from '#proto/answers';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { partnerGift } from '#rules/gifts';
import { ItemId } from '#rules/ItemId';
import { kept } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { type Gift, give, insteadOfOwned, tellDuration, tryClaim } from '../../give';
import { Limit } from '../../Limit';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';

const DAY = 86_400;

/** What players get for a code, and from which VIP level on. Each code works once for each player. The welcome mail names the first one. */
const gifts: Readonly<Record<string, { awards: readonly Gift[]; vip?: number }>> = {
  AHOY: {
    awards: [
      [ItemId.TreasureChest, 3],
      [10202, 1, 3 * DAY],
    ],
  },
  CORALREEF: {
    awards: [
      [ItemId.Gold, 20_000],
      [ItemId.Freeze, 3],
      [10309, 1, 3 * DAY],
    ],
  },
  CAPTAIN: {
    vip: 2,
    awards: [
      [ItemId.Diamonds, 50],
      [ItemId.Horn, 1],
    ],
  },
  [partnerGift.code.toUpperCase()]: { awards: partnerGift.awards },
};

/** How many codes that don't exist a player may try in an hour. */
const guesses = new Limit(10, 3600_000);

const redeemed = kept('giftCodes', () => ({ codes: [] as string[] }));

export default {
  messages: {
    ActivityUseCode: (player, { Code = '' }) => redeem(player, Code.toUpperCase()),
  },
} satisfies Feature;

function redeem(player: Player, code: string): AnswerOf<'ActivityUseCode'> {
  const { account, world } = player;
  // Looks only at the record's own keys, so a name inherited from `Object.prototype` is never
  // taken for a code.
  const gift = Object.hasOwn(gifts, code) ? gifts[code] : undefined;
  if (guesses.isReached(world, account)) throw new Refusal(ErrorCodeType.OP_Times_Frequent);
  if (!gift) {
    // Only unknown codes count. A code that is taken or needs a higher VIP level costs no guess.
    guesses.take(world, account);
    return { ResCode: 'unknown' };
  }
  // A gift without `vip` asks for level 0.
  const refused = tryClaim(redeemed(account).codes, code, account.profile.VipLevel >= (gift.vip ?? 0));
  if (refused) return refused === 'taken' ? { ResCode: refused } : { ResCode: 'needsVip', CanUseVip: gift.vip };
  // The same adjusted list is given and told, so the answer matches what the player gets.
  const awards = gift.awards.map((one) => insteadOfOwned(account, one));
  give(player, awards);
  return { ResCode: 'done', Award: tellDuration(awards) };
}
