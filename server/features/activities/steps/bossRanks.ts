import { ItemId } from '#rules/ItemId';
import type { Clock } from '../../../Clock';
import { calendarOf } from '../../../calendar';
import { followDeeds } from '../../../deeds';
import type { Feature } from '../../../Feature';
import { type Gift, tellDuration } from '../../../give';
import type { Standing } from '../../../room/robots/rivals';
import { type Round, reachedIn, settle, setValue, standings } from '../../contests/standings';
import { mailAwards } from '../../mail/mails';
import { progressIn } from '../progress';

const NAME = 'bossPoints';
/** What the best robot reaches in the end. */
const most = 2_000_000;

/** The prizes, each with the last place that gets it. */
const bands: readonly { to: number; awards: readonly Gift[] }[] = [
  {
    to: 1,
    awards: [
      [ItemId.Gold, 20_000_000],
      [ItemId.Horn, 5],
      [ItemId.Diamonds, 500],
    ],
  },
  {
    to: 2,
    awards: [
      [ItemId.Gold, 12_000_000],
      [ItemId.Horn, 3],
      [ItemId.Diamonds, 300],
    ],
  },
  {
    to: 3,
    awards: [
      [ItemId.Gold, 8_000_000],
      [ItemId.Horn, 2],
      [ItemId.Diamonds, 200],
    ],
  },
  {
    to: 5,
    awards: [
      [ItemId.Gold, 5_000_000],
      [ItemId.Horn, 1],
    ],
  },
  {
    to: 10,
    awards: [
      [ItemId.Gold, 3_000_000],
      [ItemId.NuclearBomb, 2],
    ],
  },
  {
    to: 15,
    awards: [
      [ItemId.Gold, 2_000_000],
      [ItemId.NuclearBomb, 1],
    ],
  },
  {
    to: 20,
    awards: [
      [ItemId.Gold, 1_000_000],
      [ItemId.Rage, 10],
    ],
  },
];

// `progressIn` has already counted this deed.
followDeeds((player, deed) => {
  if (deed.what === 'catch' && deed.isBoss && calendarOf(player.clock).isOpen(NAME)) {
    setValue(player.account, roundOf(player.clock), progressIn(NAME, player).value);
  }
});

function roundOf(clock: Clock): Round {
  const { start, closes } = calendarOf(clock).latest(NAME) ?? { start: 0, closes: 1 };
  return { name: NAME, start: start * 1000, end: closes * 1000, most, least: 1 };
}

/** A ranking of players by what they have won from bosses while the activity runs. The prizes are mailed. */
export default {
  messages: {
    BossIntegralRankListResp({ world, account, clock }) {
      const round = roundOf(clock);
      const all = standings(world, round, clock.now());
      return {
        UserRank: placeIn(all, account.id),
        UserValue: Math.floor(reachedIn(account, round)),
        Info: bands.map(({ to, awards }) => {
          const last = all[to - 1];
          return { NickName: last?.account.profile.NickName, Value: Math.floor(last?.value ?? 0), Award: tellDuration(awards) };
        }),
      };
    },
  },
  everySecond(world) {
    const round = roundOf(world.clock);
    // As long as this round is running, only older ones are paid.
    const latest = world.clock.now() < round.end ? round.start - 1 : round.start;
    let all: Standing[] | undefined;
    settle(world, NAME, latest, (account) => {
      all ??= standings(world, round, round.end);
      const place = placeIn(all, account.id);
      const { awards = [] } = bands.find(({ to }) => place > 0 && place <= to) ?? {};
      mailAwards(world, account, tellDuration(awards).Info, ['mail_bosses', 'mail_bosses_text'], [`${place}`]);
    });
  },
} satisfies Feature;

/** The player's place, counted from 1, or 0 if the player isn't ranked. */
const placeIn = (all: readonly Standing[], id: number) => 1 + all.findIndex(({ account }) => account.id === id);
