import { pick } from '#rules/pick';
import { seeded } from '../../../tools/seeded';
import type { Account } from '../../accounts/Account';
import { type Regular, regulars } from './regulars';

/** Something that players compete in, or add to together. Without robots, one player alone would find it empty. */
export interface Contest {
  /** Others lead in another contest, and each time it comes. */
  readonly name: string;
  /** Milliseconds on the server's clock. */
  readonly start: number;
  readonly end: number;
  /** What the best robot has in the end. The second has three quarters of it, the tenth a quarter. */
  readonly most: number;
  readonly count?: number;
}

export interface Standing {
  readonly account: Account;
  readonly value: number;
}

/** Between two there are times at which a robot plays more, and others at which it rests. */
const MOMENTS = 48;

/** How robots stand at that moment, the best first: the same for all who look, and never less than before. */
export function rivalsIn({ name, start, end, most, count = 50 }: Contest, now: number): Standing[] {
  const chance = seeded(hash(`${name} ${start}`));
  const order = regulars()
    .map((regular) => ({ regular, lot: chance() }))
    .sort((a, b) => a.lot - b.lot);
  const passed = Math.max(0, Math.min(1, (now - start) / (end - start)));
  return order
    .slice(0, count)
    .map(({ regular: { account }, lot }, place) => {
      const last = (most / (1 + place * 0.35)) * (0.97 + 0.03 * lot);
      return { account, value: Math.floor(last * part(passed, hash(`${name} ${start} ${account.id}`))) };
    })
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value);
}

/** How much of what it gets in the end a robot has after that part of the time. */
function part(passed: number, seed: number): number {
  if (passed === 0 || passed === 1) return passed;
  const chance = seeded(seed);
  const gains = Array.from({ length: MOMENTS }, () => chance() ** 2);
  const sum = (values: number[]) => values.reduce((all, one) => all + one, 0);
  const moment = Math.floor(passed * MOMENTS);
  return (sum(gains.slice(0, moment)) + (gains[moment] ?? 0) * (passed * MOMENTS - moment)) / sum(gains);
}

/** What robots do now and then, as to win, to buy, to bet: one in so many milliseconds. `luck`: at least 0, below 1. */
export function happenings(name: string, apart: number, from: number, to: number): { at: number; who: Regular; luck: number }[] {
  const first = Math.ceil(from / apart);
  return Array.from({ length: Math.max(0, Math.floor(to / apart) - first + 1) }, (_, i) => {
    const chance = seeded(hash(`${name} ${first + i}`));
    const who = pick(regulars(), chance()) as Regular;
    return { at: (first + i) * apart, who, luck: chance() };
  });
}

function hash(text: string): number {
  let value = 2166136261;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 16777619);
  return value >>> 0;
}
