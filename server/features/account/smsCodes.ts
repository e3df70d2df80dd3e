import type { CodePurpose } from '#proto/CodePurpose';
import { Limit } from '../../Limit';
import type { Caller, World } from '../../World';

const LIFETIME = 600_000;

/** After so many wrong guesses a code is no longer valid. */
const GUESSES = 5;

interface Code {
  readonly digits: string;
  /** Milliseconds on the server's clock. */
  readonly until: number;
  /** The addresses from which wrong guesses came. */
  wrong: string[];
}

const sent = new WeakMap<World, Map<string, Code>>();

/**
 * From one address, a phone can be sent one code a minute. Clients count that minute themselves, so a second request may arrive a little
 * earlier.
 */
const codesToPhone = new Limit(1, 55_000);
/** How many codes an address can request in a day, for all phones together. A school may have a single address. */
const codesToAll = new Limit(1000, 24 * 3600_000);
/**
 * How many wrong codes an address can send in a week, for all phones together, because a code has only four digits. If they were counted
 * for each phone, strangers could lock out its owner. Typing errors don't count once the right code has followed.
 */
const guesses = new Limit(20, 7 * 24 * 3600_000);

const keyOf = (phone: string, purpose: CodePurpose) => `${purpose} ${phone}`;

function codesOf(world: World): Map<string, Code> {
  const codes = sent.get(world) ?? new Map();
  sent.set(world, codes);
  return codes;
}

/** Whether a code may be sent to that phone now. If so, it is counted. */
export const maySend = ({ world, address }: Caller, phone: string): boolean =>
  !guesses.isReached(world, address) && codesToPhone.take(world, `${address} ${phone}`) && codesToAll.take(world, address);

/** Creates a code. No SMS is really sent: the code appears in the server's log. */
export function sendCode(world: World, phone: string, purpose: CodePurpose): string {
  const codes = codesOf(world);
  const now = world.clock.now();
  for (const [key, { until }] of codes) if (until < now) codes.delete(key);
  const digits = String(Math.floor(world.random() * 10_000)).padStart(4, '0');
  codes.set(keyOf(phone, purpose), { digits, until: now + LIFETIME, wrong: [] });
  world.log(`SMS to ${phone}: your code is ${digits}`);
  return digits;
}

/** Whether that is the code which was sent. It is valid only once, unless `keep` is set because the next step needs it again. */
export function proves({ world, address }: Caller, phone: string, purpose: CodePurpose, digits: unknown, keep = false): boolean {
  const codes = codesOf(world);
  const key = keyOf(phone, purpose);
  const code = codes.get(key);
  if (!code || code.until < world.clock.now() || guesses.isReached(world, address)) return false;
  if (code.digits !== digits) {
    guesses.take(world, address);
    if (code.wrong.push(address) === GUESSES) codes.delete(key);
    return false;
  }
  const own = code.wrong.filter((guesser) => guesser === address);
  guesses.giveBack(world, address, own.length);
  code.wrong = [];
  if (!keep) codes.delete(key);
  return true;
}
