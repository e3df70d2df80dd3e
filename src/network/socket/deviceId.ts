import { cookies } from '#engine/host/storage';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { LoginWay } from '#proto/LoginWay';
import { deviceCookie } from '#rules/deviceCookie';
import { pick } from '#rules/pick';

const key = 'uuid';
const letters = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const length = 32;
/** The format of an id. Any other text in the cookie would be refused by the server each time, so it is ignored. */
const whole = /^[\dA-Za-z]{32}$/;

/** A random number from 0 to below 1 that can't be guessed. */
function secureRandom(): number {
  return (crypto.getRandomValues(new Uint32Array(1))[0] ?? 0) / 2 ** 32;
}

/**
 * Returns the device's permanent id, which is created at the first start. Everyone who knows it can open the guest account of this device.
 */
export function getUUID(random = secureRandom): string {
  const id = LS.get(key) ?? cookies.get(deviceCookie)?.match(whole)?.[0] ?? Array.from({ length }, () => pick(letters, random())).join('');
  keep(id);
  return id;
}

/** Forgets the device's id. The server then creates a new guest account. */
export function forgetDevice(): void {
  LS.remove(key);
  cookies.remove(deviceCookie);
}

/** Whether the player is a guest whose id can't be stored. When the page is closed, the account is lost for ever. */
export const isPassingVisitor = (): boolean => Number(LS.get(G.cur_login_type)) === LoginWay.visitor && !keep(getUUID());

/** Stores the id. Returns false if neither the storage nor a cookie accepts it. */
function keep(id: string): boolean {
  const isStored = LS.set(key, id);
  return cookies.set(deviceCookie, id) || isStored;
}
