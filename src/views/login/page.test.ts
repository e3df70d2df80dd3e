/*
 * Gives `takeChannel` a page address and global variables through a replaced host, and compares
 * the channel and platform that end up in the release.
 */
import { afterAll, beforeEach, expect, test } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { NoHost, useHost } from '#engine/host/Host';
import { takeChannel } from './page';

let host: NoHost;
beforeEach(() => {
  host = new NoHost();
  useHost(host);
  // `takeChannel` writes to this shared object, so each row starts from the same values. A result
  // of 800004 means that the release was left as it was.
  Object.assign(AppConfig.release, { APP_CHANEL: 800004, APP_PLAT: 800004 });
});
afterAll(() => useHost());

// Text that gives no usable number, such as "x" or "1e999", counts as no channel. Once either
// source is used, both values are replaced, and a missing one becomes 0.
test.each([
  ['?chanel=671', {}, [671, 0]],
  ['?chanel=', {}, [800004, 800004]],
  ['?chanel=671', { APP_PLAT: '10003', APP_CHANEL: 5 }, [671, 10003]],
  ['', { APP_PLAT: 10003, APP_CHANEL: '5' }, [5, 10003]],
  ['', { APP_PLAT: 10003 }, [0, 10003]],
  ['?chanel=x', {}, [800004, 800004]],
  ['?chanel=1e999', {}, [800004, 800004]],
])('a page with the address %j and the variables %j belongs to the channel and platform %j', (query, globals, expected) => {
  host.address = new URL(`https://sea.example/${query}`);
  host.globals = globals;
  takeChannel();
  expect([AppConfig.release.APP_CHANEL, AppConfig.release.APP_PLAT]).toEqual(expected);
});
