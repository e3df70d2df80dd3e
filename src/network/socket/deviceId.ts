import { cookies } from '#engine/host/storage';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { LoginWay } from '#proto/LoginWay';
import { pick } from '#rules/pick';

const key = 'uuid';
/** The same in a cookie: pages of other programs on this machine may see it, and have some of their own. */
const cookie = 'sea-device';
const letters = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const length = 32;
/** Whatever else stands in that cookie would open no account, at any try. */
const whole = /^[\dA-Za-z]{32}$/;

/** At least 0, below 1, and beyond guessing. */
function secureRandom(): number {
  return (crypto.getRandomValues(new Uint32Array(1))[0] ?? 0) / 2 ** 32;
}

/** The device's lasting id, made at the first start. Whoever knows it can open the visitor's account of the device. */
export function getUUID(random = secureRandom): string {
  const id = LS.get(key) ?? cookies.get(cookie)?.match(whole)?.[0] ?? Array.from({ length }, () => pick(letters, random())).join('');
  keep(id);
  return id;
}

/** Makes the device a new one to the server, which then opens a new visitor's account for it. */
export function forgetDevice(): void {
  LS.remove(key);
  cookies.remove(cookie);
}

/** A visitor whom this device will have forgotten when the page closes: nobody can open the account any more. */
export const isPassingVisitor = (): boolean => Number(LS.get(G.cur_login_type)) === LoginWay.visitor && !keep(getUUID());

/** False when neither the store nor a cookie takes it. */
function keep(id: string): boolean {
  const isStored = LS.set(key, id);
  return cookies.set(cookie, id) || isStored;
}
