import type { TextKey } from '#cache/names';
import { switchDefaults } from '#rules/switchDefaults';
import { type Account, kept } from '../../accounts/Account';
import { cardPrize, leastCannon } from '../../keptForRooms/goldCards';
import { table } from '../../tables';
import { campaignsOf } from '../channels/campaign';

/** Switches that were set for a single player, by their names in the client. The client has a default for each. */
const switches = kept('switches', (): Record<string, unknown> => ({}));

/** Values of `DeleteUserShow`. From 200 on, the form for deleting an account doesn't ask for a phone. */
const [withPhone, withoutPhone] = [101, 200];

/** The activity for new players begins with this multiple, and needs no payment first. */
const NewUserActivity = [leastCannon, 0];

/**
 * What gold cards are exchanged for: the prize, its number, what one card counts for, how much is needed, the text about that, and the
 * picture.
 */
const NewUserActivityConvert = [
  cardPrize.item,
  `${cardPrize.count}`,
  cardPrize.count / cardPrize.cards,
  cardPrize.count,
  'week_cards_needed' satisfies TextKey,
  cardPrize.item,
];

/** From which multiple and VIP level on rooms have a button for the tasks of the first weeks. */
const ShowNewGift = [10, 0];

/** From which multiple and VIP level on rooms have a button for the sea king's tasks. */
const ShowSeaKing = [20, 0];

/** Whether players may write to each other, and chat at a table. */
const mailPrivate = 1;
const chat = 1;

/** The VIP level from which on players have a bag. Everybody owns something, so everybody has one. */
const bag = 0;

/** The VIP level from which on players may redeem gifts. */
const gift = 0;

/** The secret shop needs no VIP level on this server. */
const MysteriousShop = [0, 500];

/** The type of the award for the first friend who is invited on a day. The second number of `shareEject` is what it brings. */
const invites = 98;
const shareEject = [2, table('CfgInvitationTask').find(({ Type }) => Type === invites)?.Award[0]?.[1] ?? 0];

/** Which payments on several days in a row are counted: any (1), and larger ones (2). */
const ContinuousCharging = [1, 2];

/** Players whose cannon is strong enough for the temple's golden mode see its gate, and can change it to that of the jade mode. */
const goldenTemple = table('CfgStart').find(({ GameName, Level }) => GameName === 'temple' && Level === 2)?.MinCannon ?? 0;

const told = (account: Account) => ({
  ContinuousCharging,
  NewUserActivity,
  NewUserActivityConvert,
  ShowNewGift,
  ShowSeaKing,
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

/** The switches for a player, as messages contain them. */
export const switchesOf = (account: Account): string => JSON.stringify(told(account));

/** The value of one switch for a player. */
export function switchOf<Name extends keyof typeof switchDefaults>(account: Account, name: Name): (typeof switchDefaults)[Name] {
  return { ...switchDefaults, ...told(account) }[name];
}
