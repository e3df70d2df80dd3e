import { pick } from '#rules/pick';
import { seeded } from '../../../tools/seeded';
import type { Account } from '../../accounts/Account';
import { type Regular, regulars } from './regulars';

/** Something in which players compete, or to which they all add. Robots take part, because a player alone would find it empty. */
export interface Contest {
  /** The name also decides which robots lead, together with the start. So others lead each time the contest is held. */
  readonly name: string;
  /** Milliseconds on the server's clock. */
  readonly start: number;
  readonly end: number;
  /** What the best robot has in the end. The second has three quarters of it, and the tenth a quarter. */
  readonly most: number;
  readonly count?: number;
}

export interface Standing {
  readonly account: Account;
  readonly value: number;
}

/** Into so many parts the time is divided. In some of them a robot plays more, and in others it rests. */
const MOMENTS = 48;

/** What the robots have reached at that moment, the best first. It is the same for everybody who looks, and never gets less. */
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

/** Which part of its final result a robot has when this part of the time has passed. */
function part(passed: number, seed: number): number {
  if (passed === 0 || passed === 1) return passed;
  const chance = seeded(seed);
  const gains = Array.from({ length: MOMENTS }, () => chance() ** 2);
  const sum = (values: number[]) => values.reduce((all, one) => all + one, 0);
  const moment = Math.floor(passed * MOMENTS);
  return (sum(gains.slice(0, moment)) + (gains[moment] ?? 0) * (passed * MOMENTS - moment)) / sum(gains);
}

/**
 * Things that robots do now and then, such as winning, buying or betting: one every `apart` milliseconds. `luck` is at least 0 and below 1.
 */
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
