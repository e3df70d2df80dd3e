import { ErrorCodeType } from '../../../proto/ErrorCodeType';
import { kept } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { calendarOf } from './calendar';

const ACTIVITY = 6001;

/** Gold and diamonds for each VIP level, from the first. */
const gifts = [
  [50_000, 5],
  [100_000, 10],
  [200_000, 20],
  [350_000, 30],
  [600_000, 40],
  [1_000_000, 50],
  [1_500_000, 60],
  [2_500_000, 80],
  [4_000_000, 100],
  [6_000_000, 150],
  [8_000_000, 200],
  [10_000_000, 300],
] as const;

/** The VIP level whose gift the player has taken, and the beginning of the activity in which that was. */
const taken = kept('vipActivity', () => ({ level: 0, start: 0 }));

/** One gift for each VIP player while the activity runs: the higher the level, the larger. */
export default {
  messages: {
    ActivityInfo(player, { AcvitityID }) {
      if (AcvitityID !== ACTIVITY) throw new Refusal(ErrorCodeType.Retry);
      const claimed = levelTaken(player);
      const tiers = gifts.map((_, i) => ({ Value: i + 1, Award: awardsOf(i + 1), IsGot: i + 1 === claimed }));
      return { ActivityID: ACTIVITY, ActivityInfo: JSON.stringify(tiers) };
    },
    ActivityAward(player, { AcitvityID }) {
      const { account, clock } = player;
      const period = calendarOf(clock).current('vipGift');
      const level = Math.min(account.profile.VipLevel, gifts.length);
      if (AcitvityID !== ACTIVITY || !period || level < 1) throw new Refusal(ErrorCodeType.Retry);
      if (levelTaken(player)) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
      Object.assign(taken(account), { level, start: period.start });
      return { AcitvityID, Award: give(player, awardsOf(level)) };
    },
  },
} satisfies Feature;

/** 0 while the gift still waits. */
function levelTaken({ account, clock }: Player): number {
  const { level, start } = taken(account);
  return start === calendarOf(clock).current('vipGift')?.start ? level : 0;
}

function awardsOf(level: number): [id: number, count: number][] {
  const [gold = 0, diamonds = 0] = gifts[level - 1] ?? [];
  return [
    [0, gold],
    [1, diamonds],
  ];
}
