import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { Limit } from '../Limit';
import { Refusal } from '../Refusal';
import type { World } from '../World';
import type { Account } from './Account';

/**
 * How many wrong passwords are accepted for an account within a time. Devices that have opened it before are counted separately, so that no
 * stranger can lock out the owner.
 */
const guesses = new Limit(10, 15 * 60_000);

const derive = promisify<string, Buffer, number, Buffer>(scrypt);

/** Returns the salt and the hash, which are stored in place of the password. */
export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  const hash = await derive(password, salt, 32);
  return `${salt.toString('base64')}:${hash.toString('base64')}`;
}

export async function checkPassword(password: string, stored: string): Promise<boolean> {
  const [salt = '', hash = ''] = stored.split(':').map((part) => Buffer.from(part, 'base64'));
  const given = await derive(password, Buffer.from(salt), 32);
  return given.length === hash.length && timingSafeEqual(given, Buffer.from(hash));
}

/** Whether this is the account's password. Throws if somebody guesses too often. */
export async function isPasswordOf({ id, password = '', devices }: Account, given: string, world: World, device = ''): Promise<boolean> {
  const who = devices.includes(device) ? `${id} ${device}` : `${id}`;
  // Each try counts before it is checked, because many may arrive at the same time.
  if (!guesses.take(world, who)) throw new Refusal(ErrorCodeType.OP_Times_Frequent);
  const isRight = password !== '' && (await checkPassword(given, password));
  if (isRight) guesses.forget(world, who);
  return isRight;
}
