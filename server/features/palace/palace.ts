import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { type Account, kept } from '../../accounts/Account';
import { pay } from '../../accounts/purse';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give } from '../../give';
import { ofAll } from '../../ofAll';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { happenings } from '../../room/robots/rivals';
import { table } from '../../tables';

/**
 * What the ten shells contain, and how often each is found, in a thousand hunts. In the long run, a hunt brings back nine tenths of its
 * price. There are no diamonds and coupons, because with a great cannon they are worth more gold than a hunt costs, and the number of hunts
 * isn't limited.
 */
const shells: readonly { often: number; won: Gift }[] = [
  { often: 370, won: [ItemId.Gold, 50_000] },
  { often: 8, won: [ItemId.GoldBullet, 1] },
  { often: 110, won: [ItemId.Lock, 10] },
  { often: 130, won: [ItemId.Rage, 3] },
  { often: 30, won: [ItemId.Gold, 800_000] },
  { often: 20, won: [ItemId.SilverBullet, 1] },
  { often: 130, won: [ItemId.Freeze, 5] },
  { often: 100, won: [ItemId.Scatter, 3] },
  { often: 2, won: [ItemId.GoldBullet, 3] },
  { often: 100, won: [ItemId.Gold, 200_000] },
];

/** The numbers of hunts that a player can make at a time. */
const allowed = [1, 10];
/** How many finds of each player are remembered, and how many of all players are listed. */
const [keptFinds, toldFinds] = [5, 10];
/** Milliseconds between two finds of robots. */
const APART = 4 * 60_000;

const finds = kept('palace', () => ({ won: [] as { at: number; shell: number }[] }));
const findsOfAll = ofAll(({ account }) => finds(account).won.map((find) => ({ ...find, account })));

/** Players pay gold to hunt for treasures in the dragon palace. */
export default {
  messages: {
    PalaceConfigInfo: () => ({ PalaceConfig: shells.map((_, shell) => itemsIn(shell)) }),
    PalaceLastRecord({ clock, world }) {
      const now = clock.now();
      const robots = happenings('palace', APART, now - toldFinds * APART, now).map(({ at, who, luck }) => ({
        at,
        account: who.account,
        shell: Math.floor(luck * shells.length),
      }));
      const latest = [...findsOfAll(world), ...robots].sort((a, b) => a.at - b.at).slice(-toldFinds);
      return { RecordData: latest.map(({ account, shell }) => recordOf(account, shell)) };
    },
    PalaceSeek(player, { SeekCount = 0 }) {
      const { account, clock, dice, world } = player;
      if (!allowed.includes(SeekCount) || !pay(account, 'Score', SeekCount * price())) throw new Refusal(ErrorCodeType.Retry);
      const won = Array.from({ length: SeekCount }, () => shells.indexOf(dice.weigh(shells, ({ often }) => often) ?? (shells[0] as never)));
      const AwardMessage = won.map((shell) => ({ AwardID: shell + 1, Award: give(player, [shells[shell]?.won ?? [0, 0]]) }));
      const mine = finds(account);
      mine.won = [...mine.won, ...won.map((shell) => ({ at: clock.now(), shell }))].slice(-keptFinds);
      tellDeed(player, { what: 'draw', where: 'palace', count: SeekCount });
      const rarest = won.reduce((best, shell) => (often(shell) < often(best) ? shell : best));
      tellOthers(player, recordOf(account, rarest), world.players);
      return { AwardMessage, Score: account.profile.Score, Diamond: account.profile.Diamond };
    },
  },
} satisfies Feature;

const price = (): number => table('CfgConfig').find(({ Variable }) => Variable === 'Treasure_hunt_pay1')?.Value1 ?? 0;
const often = (shell: number): number => shells[shell]?.often ?? 0;

function itemsIn(shell: number) {
  const [ID, Counts] = shells[shell]?.won ?? [];
  return { Item: [{ ID, Counts }] };
}

const recordOf = ({ profile }: Account, shell: number) => ({ NickName: profile.NickName, ...itemsIn(shell) });

function tellOthers(finder: Player, find: ReturnType<typeof recordOf>, players: Iterable<Player>): void {
  for (const player of players) if (player !== finder) player.send('PalaceInfo', find);
}
