import type { CodePurpose } from '../../proto/CodePurpose';
import type { World } from '../World';

const LIFETIME = 600_000;
/** Wrong tries after which a code is worth nothing: it has only four digits. */
const TRIES = 5;

interface Code {
  digits: string;
  /** Milliseconds on the server's clock. */
  until: number;
  tries: number;
}

const sent = new WeakMap<World, Map<string, Code>>();

const keyOf = (phone: string, purpose: CodePurpose) => `${purpose} ${phone}`;

function codesOf(world: World): Map<string, Code> {
  const codes = sent.get(world) ?? new Map();
  sent.set(world, codes);
  return codes;
}

/** No phone rings on one machine: whoever tries the game reads the code in the server's log. */
export function sendCode(world: World, phone: string, purpose: CodePurpose): string {
  const codes = codesOf(world);
  const now = world.clock.now();
  for (const [key, { until }] of codes) if (until < now) codes.delete(key);
  const digits = String(Math.floor(world.random() * 10_000)).padStart(4, '0');
  codes.set(keyOf(phone, purpose), { digits, until: now + LIFETIME, tries: TRIES });
  world.log(`SMS to ${phone}: your code is ${digits}`);
  return digits;
}

/** Whether it is the code that was sent. It proves something once, unless it is to be kept for a next step. */
export function proves(world: World, phone: string, purpose: CodePurpose, digits: unknown, keep = false): boolean {
  const codes = codesOf(world);
  const key = keyOf(phone, purpose);
  const code = codes.get(key);
  if (!code || code.until < world.clock.now()) return false;
  const isRight = code.digits === digits;
  if (isRight ? !keep : --code.tries === 0) codes.delete(key);
  return isRight;
}
