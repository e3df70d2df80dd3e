import { pick } from '#rules/pick';
import type { Clock } from '../../Clock';
import { happenings } from '../robots/rivals';
import type { Seat } from '../seats/Seat';

/** How many catches the log has, and how many milliseconds lie between two catches at other tables, which are made up. */
const most = 20;
const APART = 9 * 60_000;
/** The bets of the made-up catches, and by what their wheels multiply them. */
const multiples = [1000, 2000, 3000, 5000, 10_000] as const;
const rates = [100, 150, 200, 250, 400, 600] as const;

interface Caught {
  at: number;
  name: string;
  bet: number;
  times: number;
  gold: number;
}

/** The catches of players, by the clock of their server. */
const logs = new WeakMap<Clock, Caught[]>();

/** Notes what a wheel of the dragon girl has brought a player. */
export function logGirl(clock: Clock, { account, isRobot }: Seat, bet: number, times: number, gold: number): void {
  if (isRobot) return;
  const name = account.profile.NickName ?? '';
  logs.set(clock, [{ at: clock.now(), name, bet, times, gold }, ...(logs.get(clock) ?? [])].slice(0, most));
}

/** The latest catches, each as four values with commas between them: name, bet, multiple and gold. */
export function latestGirls(clock: Clock): string[] {
  const now = clock.now();
  const others = happenings('dragon girls', APART, now - most * APART, now).map(({ at, who, luck }): Caught => {
    const bet = multiples[Math.floor(luck * 997) % multiples.length] ?? 1000;
    const times = pick(rates, luck ** 2) ?? 100;
    return { at, name: who.account.profile.NickName ?? '', bet, times, gold: bet * times };
  });
  return [...(logs.get(clock) ?? []), ...others]
    .sort((a, b) => b.at - a.at)
    .slice(0, most)
    .map(({ name, bet, times, gold }) => [name.replaceAll(',', ' '), bet, times, gold].join(','));
}
