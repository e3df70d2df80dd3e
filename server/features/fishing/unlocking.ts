/*
 * Handles a player's request at a table to move up to the next cannon multiple. A refusal comes
 * first, if there is no higher multiple or too few stones. Only then are the multiple, the luck,
 * the items and the score changed, so a refused request leaves the account as it was. The table is
 * told the result last, from the updated account.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { TOP_MULTIPLE } from '#rules/room/multiples';
import { award, spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { earn } from '../../accounts/purse';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { Refusal } from '../../Refusal';
import { players } from '../../room/balance/tables';
import { comesWith } from '../../room/rewards/unlocks';
import { luckOf } from '../../room/seats/luck';
import { atTable } from '../../room/Tables';
import { table as config } from '../../tables';
import { isInCampaign } from '../channels/campaign';
import { tellSwitches } from '../client/switches';

/** Players unlock the next multiple with stones. It brings coins, items, and some lucky shots. */
export default {
  messages: {
    UnlockCannon: atTable(({ table, seat: { account, chair } }, _request, player) => {
      const { profile } = account;
      const steps = config(isInCampaign(account, player.clock.now()) ? 'CfgUnLockConnoncpl' : 'CfgUnLockConnon');
      // Takes the first row above the current multiple, so the rows must be in ascending order.
      const next = steps.find(({ multiple }) => multiple > profile.Cannon);
      if (!next || next.multiple > TOP_MULTIPLE) throw new Refusal(ErrorCodeType.Cannon_MaxLimit);
      if (!spend(account, { ID: ItemId.Stone, Counts: next.Diomends })) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      const from = profile.Cannon;
      const brings = comesWith(account, next.multiple);
      // Gold goes into the score the table is told. With a `next.score` of 500 and 1000 gold,
      // `AwardScore` is 1500, and `AwardProp` leaves the gold out so that it isn't told twice.
      const gold = brings.find(({ ID }) => ID === ItemId.Gold)?.Counts ?? 0;
      profile.Cannon = next.multiple;
      luckOf(account).gift += players.gift.unlock;
      award(account, brings);
      earn(account, 'Score', next.score);
      tellDeed(player, { what: 'reach', goal: 'multiple', from, value: next.multiple });
      tellSwitches(player);
      table.tell('UnlockCannon', {
        ChairID: chair,
        Cannon: next.multiple,
        UserDiamond: profile.Diamond,
        CannonStone: bag(account).items[ItemId.Stone],
        AwardScore: next.score + gold,
        AwardProp: { Info: brings.filter(({ ID }) => ID !== ItemId.Gold) },
      });
    }),
  },
} satisfies Feature;
