import { LS } from '#GameUtils/LS';

const key = 'uuid';
const letters = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const length = 32;

/** At least 0, below 1, and beyond guessing. */
function secureRandom(): number {
  return (crypto.getRandomValues(new Uint32Array(1))[0] ?? 0) / 2 ** 32;
}

/** The device's lasting id, made at the first start. Whoever knows it can open the visitor's account of the device. */
export function getUUID(random = secureRandom): string {
  const stored = LS.get(key);
  if (stored) return stored;
  const id = Array.from({ length }, () => letters[Math.floor(random() * letters.length)]).join('');
  LS.set(key, id);
  return id;
}

/** Makes the device a new one to the server, which then opens a new visitor's account for it. */
export function forgetDevice(): void {
  LS.remove(key);
}
