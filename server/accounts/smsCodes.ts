import type { CodePurpose } from '#proto/CodePurpose';
import { Limit } from '../Limit';
import type { World } from '../World';

const LIFETIME = 600_000;

interface Code {
  digits: string;
  /** Milliseconds on the server's clock. */
  until: number;
}

const sent = new WeakMap<World, Map<string, Code>>();

/** One a minute goes to a phone. */
const calls = new Limit(1, 60_000);
/** A code has only four digits: so many a day may be tried for a phone, however many codes it gets. */
const guesses = new Limit(5, 24 * 3600_000);

const keyOf = (phone: string, purpose: CodePurpose) => `${purpose} ${phone}`;

function codesOf(world: World): Map<string, Code> {
  const codes = sent.get(world) ?? new Map();
  sent.set(world, codes);
  return codes;
}

/** Whether that phone may get a code now, which then counts as sent. */
export const mayCall = (world: World, phone: string): boolean => !guesses.isReached(world, phone) && calls.take(world, phone);

/** No phone rings on one machine: whoever tries the game reads the code in the server's log. */
export function sendCode(world: World, phone: string, purpose: CodePurpose): string {
  const codes = codesOf(world);
  const now = world.clock.now();
  for (const [key, { until }] of codes) if (until < now) codes.delete(key);
  const digits = String(Math.floor(world.random() * 10_000)).padStart(4, '0');
  codes.set(keyOf(phone, purpose), { digits, until: now + LIFETIME });
  world.log(`SMS to ${phone}: your code is ${digits}`);
  return digits;
}

/** Whether it is the code that was sent. It proves something once, unless it is to be kept for a next step. */
export function proves(world: World, phone: string, purpose: CodePurpose, digits: unknown, keep = false): boolean {
  const codes = codesOf(world);
  const key = keyOf(phone, purpose);
  const code = codes.get(key);
  if (!code || code.until < world.clock.now() || !guesses.take(world, phone)) return false;
  if (code.digits !== digits) return false;
  guesses.forget(world, phone);
  if (!keep) codes.delete(key);
  return true;
}
