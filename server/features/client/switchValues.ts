import { switchDefaults } from '#rules/switchDefaults';
import type { TextKey } from '../../../.cache/names';
import { type Account, kept } from '../../accounts/Account';
import { cardPrize, leastCannon } from '../../keptForRooms/goldCards';
import { table } from '../../tables';
import { campaignsOf } from '../channels/campaign';

/** By their names, as the client knows them. It has a default for each. */
const switches = kept('switches', (): Record<string, unknown> => ({}));

/** Above 200, the form with which an account is deleted asks for no phone. */
const [withPhone, withoutPhone] = [101, 200];

/** Here nobody has to pay first for the newcomers' activity, which begins with that multiple. */
const NewUserActivity = [leastCannon, 0];

/** What gold cards are changed for: the prize, how much of it, how much one card counts for and all that are needed, what is said about that, and the picture. */
const NewUserActivityConvert = [
  cardPrize.item,
  `${cardPrize.count}`,
  cardPrize.count / cardPrize.cards,
  cardPrize.count,
  'week_cards_needed' satisfies TextKey,
  cardPrize.item,
];

/** From which multiple and VIP level on rooms have a way to the tasks of the first weeks, as the lobby has. */
const ShowNewGift = [10, 0];

/** Players may write to each other, and talk at a table. */
const mailPrivate = 1;
const chat = 1;

/** From which VIP level on a player has a bag: everyone owns something. */
const bag = 0;

/** The VIP level from which on players may redeem gifts. */
const gift = 0;

/** The secret shop needs no VIP level here. */
const MysteriousShop = [0, 500];

/** The type of the award for the day's first invitation to a friend. What it brings is the second number. */
const invites = 98;
const shareEject = [2, table('CfgInvitationTask').find(({ Type }) => Type === invites)?.Award[0]?.[1] ?? 0];

/** Days in a row count with any payment, and with a good one. */
const ContinuousCharging = [1, 2];

/** Who can fire in the temple's golden mode sees that gate, and may turn it to jade. */
const goldenTemple = table('CfgStart').find(({ GameName, Level }) => GameName === 'temple' && Level === 2)?.MinCannon ?? 0;

const told = (account: Account) => ({
  ContinuousCharging,
  NewUserActivity,
  NewUserActivityConvert,
  ShowNewGift,
  mailPrivate,
  chat,
  bag,
  gift,
  MysteriousShop,
  shareEject,
  cplSwitch: campaignsOf(account),
  TemPleShow: Number(account.profile.Cannon >= goldenTemple),
  DeleteUserShow: [1, account.profile.Phone ? withPhone : withoutPhone],
  ...switches(account),
});

/** What is switched on for a player, as messages have it. Here anyone may have the account deleted. */
export const switchesOf = (account: Account): string => JSON.stringify(told(account));

/** One of them, as clients take it. */
export function switchOf<Name extends keyof typeof switchDefaults>(account: Account, name: Name): (typeof switchDefaults)[Name] {
  return { ...switchDefaults, ...told(account) }[name];
}
