import { ItemId } from '#rules/ItemId';
import { held } from '../../../accounts/award';
import type { Feature } from '../../../Feature';
import { type Gift, give, tellDuration } from '../../../give';
import { table } from '../../../tables';
import { draw } from './draw';

/** How often each prize is drawn, in the order of the table. */
const often = [8, 30, 10, 15, 1, 6, 15, 3, 10, 2];
/** The `Type` of cannons that are lent for some days. */
const LOAN = 2;
const DAY = 86_400;

const prizes = () =>
  table('CfgLotteryDraw').map(({ ID, Type, Award: [[item, count] = [0, 0]] }, place) => {
    const gift: Gift = Type === LOAN ? [item, 1, count * DAY] : [item, count];
    return { id: ID, gift, often: often[place] ?? 0 };
  });

/** A cannon and other prizes, drawn for raffle tickets. */
export default {
  messages: {
    TeHuiInfo: ({ account }) => ({ ResCode: 'done', Prop: { ID: ItemId.RaffleTicket, Counts: held(account, ItemId.RaffleTicket) } }),
    TehuiAward(player, { Counts }) {
      const times = Counts === 10 ? 10 : 1;
      const won = draw(player, 'luckyDraw', { item: ItemId.RaffleTicket, count: times }, times, prizes()) ?? [];
      return {
        AwardMessage: won.map(({ id, gift }) => ({ AwardID: id, Award: tellDuration([gift]) })),
        FinalAwardMessage: won.map(({ id, gift }) => ({ AwardID: id, Award: give(player, [gift]) })),
        Item: { ID: ItemId.RaffleTicket, Counts: held(player.account, ItemId.RaffleTicket) },
      };
    },
  },
} satisfies Feature;
