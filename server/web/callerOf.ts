import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';

const thisMachine = /^(::ffff:)?127\.|^::1$/;

/**
 * The address of the caller's machine, by which guesses and messages are counted. A proxy on this machine tells in a header for whom
 * it calls, last of all that stand there; from anybody else that header could be made up.
 */
export function callerOf({
  headers,
  socket,
}: Pick<IncomingMessage, 'headers'> & { socket: { remoteAddress?: string | undefined } }): string {
  const { remoteAddress = '' } = socket;
  const told = `${headers['x-forwarded-for'] ?? ''}`.split(',').at(-1)?.trim() ?? '';
  return networkOf(thisMachine.test(remoteAddress) && isIP(told) ? told : remoteAddress);
}

/** One household has more long addresses than anybody could count. They have their first half in common. */
function networkOf(address: string): string {
  if (isIP(address) !== 6 || address.startsWith('::ffff:')) return address;
  const [front = [], back = []] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const zeros = Array.from({ length: 8 - front.length - back.length }, () => '0');
  return [...front, ...zeros, ...back].slice(0, 4).join(':');
}
