/*
 * Checks which address a call is counted under, with one row per combination of the socket's
 * address and the header's text.
 */
import { expect, it } from 'vitest';
import { callerOf } from './callerOf';

it.each([
  ['10.0.0.2', undefined, '10.0.0.2'],
  ['10.0.0.2', '9.9.9.9', '10.0.0.2'],
  ['127.0.0.1', undefined, '127.0.0.1'],
  ['127.0.0.1', '9.9.9.9', '9.9.9.9'],
  ['::ffff:127.0.0.1', '1.2.3.4, 9.9.9.9', '9.9.9.9'],
  ['127.0.0.1', '9.9.9.9, unknown', '127.0.0.1'],
  ['::1', undefined, '::1'],
  ['::1', '2001:db8:1:2:3:4:5:6', '2001:db8:1:2'],
  ['2001:db8::2:3:4:5:6', undefined, '2001:db8:0:2'],
  ['2001:db8::1', undefined, '2001:db8:0:0'],
])('a call from %s with the header X-Forwarded-For: %s counts as one from %s', (remoteAddress, told, expected) => {
  expect(callerOf({ socket: { remoteAddress }, headers: { 'x-forwarded-for': told } })).toBe(expected);
});
