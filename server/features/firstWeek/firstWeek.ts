import type { AnswerOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { newcomersDays } from '#rules/newcomers';
import { addDays, midnight } from '../../days';
import { followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { payOut, together } from '../../give';
import { bulletsLeft, cardPrize, drawsToday, firstWeekEnds, goldCards } from '../../keptForRooms/goldCards';
import { type Player, playerOf } from '../../Player';
import { bulletsOf } from '../../room/Newcomers';
import { sendMail } from '../mail/mails';
import { choose, claimDay, dueDays, takeDays, tellDay, tellDays } from './luckyDays';
import { claim, dayOf, pointsOf, standing, takeQuests, waiting } from './quests';

/** How many gold cards a draw brings, and how often each number is drawn. */
const cards = [
  { count: 1, weight: 70 },
  { count: 2, weight: 50 },
  { count: 3, weight: 32 },
  { count: 4, weight: 20 },
  { count: 5, weight: 16 },
  { count: 10, weight: 8 },
  { count: 15, weight: 3 },
  { count: 20, weight: 1 },
];
/** How much gold each card brings that is left at the end. */
const goldPerCard = 100_000;

followDeeds(({ account }, { what }) => {
  // These happen all the time at tables, so they are left out.
  const player = what === 'catch' || what === 'fire' ? undefined : playerOf(account);
  if (player) tellWaiting(player);
});

/** The first week of new players in the fishing rooms: quests that bring points, gold cards for bullets, and a lucky draw each day. */
export default {
  cameToday: settle,
  messages: {
    XinShouWelfareInfoResp: (player) => ({
      WhatDay: dayOf(player),
      UserIntegral: pointsOf(player),
      LeftTime: leftOf(player),
      TaskList: standing(player, true).map(({ id, have, state }) => ({ TaskID: id, UserRate: have, Status: state })),
      IntegralList: standing(player, false).map(({ id, state }) => ({ ID: id, Status: state })),
    }),
    XinShouWelfareTaskAwardReq: (player, { TaskID }) => payFor(player, true, TaskID),
    XinShouWelfareIntegralAwardReq: (player, { IntegralID }) => payFor(player, false, IntegralID),

    XinShouWinLotteryInfoResp: (player) => ({
      NeedBullets: bulletsLeft(player),
      LeftTime: leftOf(player),
      UserGoldCard: goldCards(player).cards,
    }),
    XinShouWinLotteryDrawResp(player) {
      const mine = goldCards(player);
      if (bulletsLeft(player) > 0 || isOver(player)) return { ResCode: 'early', UserGoldCard: mine.cards };
      const AddGoldCard = player.dice.weigh(cards, ({ weight }) => weight)?.count ?? 1;
      mine.fired = 0;
      mine.cards += AddGoldCard;
      drawsToday(player).draws += 1;
      player.send('XinShouTotalBulletsResp', bulletsOf(player));
      return { ResCode: 'done', UserGoldCard: mine.cards, AddGoldCard };
    },
    XinShouWinLotteryConvertResp(player) {
      const mine = goldCards(player);
      if (mine.cards < cardPrize.cards || isOver(player)) return { ResCode: 'tooFew', UserGoldCard: mine.cards };
      mine.cards -= cardPrize.cards;
      player.send('XinShouTotalBulletsResp', bulletsOf(player));
      return { ResCode: 'done', UserGoldCard: mine.cards, ...payOut(player, [[cardPrize.item, cardPrize.count]]) };
    },

    XinShouSevenHappyInfoResp: (player) => ({ WhatDay: dayOf(player), AwardList: tellDays(player) }),
    XinShouSevenHappyChooseReq(player, { WharDays, ChooseID }) {
      const refused = isOver(player) ? 'unknown' : choose(player, player.world.random, WharDays, ChooseID);
      if (refused) return { ResCode: refused };
      return { ResCode: 'done', Info: tellDay(player, WharDays ?? 0) };
    },
    XinShouSevenHappyAwardReq(player, { WhatDay }) {
      const gifts = isOver(player) ? 'unknown' : claimDay(player, WhatDay);
      if (typeof gifts === 'string') return { ResCode: gifts };
      tellWaiting(player);
      return { ResCode: 'done', ...payOut(player, gifts), Info: tellDay(player, WhatDay ?? 0) };
    },
  },
} satisfies Feature;

const isOver = ({ account, clock }: Player) => clock.now() >= firstWeekEnds(account);

/** Seconds until the week ends. For some more days players can still claim its rewards. */
function leftOf({ account, clock }: Player): number {
  return Math.max(0, Math.ceil((addDays(account.created, newcomersDays) - clock.now()) / 1000));
}

function payFor(player: Player, isQuest: boolean, id?: number): AnswerOf<'XinShouWelfareTaskAwardReq'> {
  const gift = isOver(player) ? 'unknown' : claim(player, isQuest, id);
  if (typeof gift === 'string') return { ResCode: gift };
  tellWaiting(player);
  return { ResCode: 'done', ...payOut(player, [gift]) };
}

/** Tells the player what can be claimed, for the red points. */
function tellWaiting(player: Player): void {
  if (isOver(player)) return;
  const { days, boxes } = waiting(player);
  const lists = [days, boxes, dueDays(player)];
  player.send('XinShouRedDotResp', { Info: lists.map((Days, i) => ({ ActivityID: i + 1, Days })) });
}

/** When everything is over, mails rewards that weren't claimed, and gold for the cards that are left. */
function settle(player: Player): void {
  if (!isOver(player)) return;
  // The client of a player who stays in a room over that midnight still shows the activity.
  if (midnight(player.clock.now()) === firstWeekEnds(player.account)) player.send('XinShouActivityStatusResp', { Open: false });
  const awards = together([...takeQuests(player), ...takeDays(player)]);
  if (awards.length > 0) sendMail(player, { title: 'mail_week', text: 'mail_week_text', awards });
  const mine = goldCards(player);
  if (mine.cards === 0) return;
  const textParams = [`${mine.cards}`];
  sendMail(player, { title: 'mail_cards', text: 'mail_cards_text', textParams, awards: [[ItemId.Gold, mine.cards * goldPerCard]] });
  mine.cards = 0;
}
