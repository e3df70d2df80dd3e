import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { Limit } from '../Limit';
import { Refusal } from '../Refusal';
import type { Caller } from '../World';
import type { Account } from './Account';

/**
 * How many wrong passwords are accepted for an account within a time. Devices that have opened it before are counted separately, so that no
 * stranger can lock out the owner.
 */
const guesses = new Limit(10, 15 * 60_000);

const compute = promisify<string, Buffer, number, Buffer>(scrypt);

/** The latest hash for each address, while it is being computed or waits for that. */
const latest = new Map<string, Promise<unknown>>();

/**
 * Computes a hash. This takes long, and happens on one of the few threads that also read the page's files. So the hashes for an address are
 * computed one after the other. Otherwise a single stranger could keep everybody's page from loading.
 */
async function derive(password: string, salt: Buffer, address: string): Promise<Buffer> {
  const own = Promise.allSettled([latest.get(address)]).then(() => compute(password, salt, 32));
  latest.set(address, own);
  try {
    return await own;
  } finally {
    if (latest.get(address) === own) latest.delete(address);
  }
}

/** Returns the salt and the hash, which are stored in place of the password. */
export async function hashPassword(password: string, address: string): Promise<string> {
  const salt = randomBytes(16);
  const hash = await derive(password, salt, address);
  return `${salt.toString('base64')}:${hash.toString('base64')}`;
}

export async function checkPassword(password: string, stored: string, address: string): Promise<boolean> {
  const [salt = '', hash = ''] = stored.split(':').map((part) => Buffer.from(part, 'base64'));
  const given = await derive(password, Buffer.from(salt), address);
  return given.length === hash.length && timingSafeEqual(given, Buffer.from(hash));
}

/** Whether this is the account's password. Throws if somebody guesses too often. */
export async function isPasswordOf(
  { id, password = '', devices }: Account,
  given: string,
  { world, address }: Caller,
  device = '',
): Promise<boolean> {
  const who = devices.includes(device) ? `${id} ${device}` : `${id}`;
  // Each try counts before it is checked, because many may arrive at the same time.
  if (!guesses.take(world, who)) throw new Refusal(ErrorCodeType.OP_Times_Frequent);
  const isRight = password !== '' && (await checkPassword(given, password, address));
  if (isRight) guesses.forget(world, who);
  return isRight;
}
