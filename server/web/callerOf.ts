import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';

export const isThisMachine = (address: string): boolean => /^(::ffff:)?127\.|^::1$/.test(address);

/**
 * The address of the caller's machine. Guesses, messages and other things are limited by it. A proxy on this machine names its caller last
 * in the header `X-Forwarded-For`. From other machines that header is ignored, because anybody could make it up.
 */
export function callerOf({
  headers,
  socket,
}: Pick<IncomingMessage, 'headers'> & { socket: { remoteAddress?: string | undefined } }): string {
  const { remoteAddress = '' } = socket;
  const told = `${headers['x-forwarded-for'] ?? ''}`.split(',').at(-1)?.trim() ?? '';
  return networkOf(isThisMachine(remoteAddress) && isIP(told) ? told : remoteAddress);
}

/** Shortens IPv6 addresses to their first half, because a single household has countless addresses with the same first half. */
function networkOf(address: string): string {
  if (isIP(address) !== 6 || address.startsWith('::ffff:') || isThisMachine(address)) return address;
  const [front = [], back = []] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const zeros = Array.from({ length: 8 - front.length - back.length }, () => '0');
  return [...front, ...zeros, ...back].slice(0, 4).join(':');
}
