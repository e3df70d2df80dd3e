import type { CodePurpose } from '#proto/CodePurpose';
import { Limit } from '../../Limit';
import type { World } from '../../World';

const LIFETIME = 600_000;

/** Wrong guesses after which a code is worth nothing. */
const GUESSES = 5;

interface Code {
  readonly digits: string;
  /** Milliseconds on the server's clock. */
  readonly until: number;
  wrong: number;
}

/** Who asks for a code, or gives one. */
export interface Caller {
  readonly world: World;
  readonly address: string;
}

const sent = new WeakMap<World, Map<string, Code>>();

/** A caller may have one a minute sent to a phone, and so many a day to all. */
const calls = new Limit(1, 60_000);
const callsToAll = new Limit(100, 24 * 3600_000);
/**
 * A code has only four digits: so many wrong ones a week are heard from an address, whatever phones they are for. Counted by phone,
 * a stranger's would keep out its owner.
 */
const guesses = new Limit(20, 7 * 24 * 3600_000);

const keyOf = (phone: string, purpose: CodePurpose) => `${purpose} ${phone}`;

function codesOf(world: World): Map<string, Code> {
  const codes = sent.get(world) ?? new Map();
  sent.set(world, codes);
  return codes;
}

/** Whether that phone may get a code now, which then counts as sent. */
export const mayCall = ({ world, address }: Caller, phone: string): boolean =>
  !guesses.isReached(world, address) && calls.take(world, `${address} ${phone}`) && callsToAll.take(world, address);

/** No phone rings on one machine: whoever tries the game reads the code in the server's log. */
export function sendCode(world: World, phone: string, purpose: CodePurpose): string {
  const codes = codesOf(world);
  const now = world.clock.now();
  for (const [key, { until }] of codes) if (until < now) codes.delete(key);
  const digits = String(Math.floor(world.random() * 10_000)).padStart(4, '0');
  codes.set(keyOf(phone, purpose), { digits, until: now + LIFETIME, wrong: 0 });
  world.log(`SMS to ${phone}: your code is ${digits}`);
  return digits;
}

/** Whether it is the code that was sent. It proves something once, unless it is to be kept for a next step. */
export function proves({ world, address }: Caller, phone: string, purpose: CodePurpose, digits: unknown, keep = false): boolean {
  const codes = codesOf(world);
  const key = keyOf(phone, purpose);
  const code = codes.get(key);
  if (!code || code.until < world.clock.now() || guesses.isReached(world, address)) return false;
  if (code.digits !== digits) {
    guesses.take(world, address);
    if (++code.wrong === GUESSES) codes.delete(key);
    return false;
  }
  if (!keep) codes.delete(key);
  return true;
}
