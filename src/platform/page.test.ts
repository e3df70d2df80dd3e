/*
 * Checks how values are read from the page's address and written back to it, and which features
 * the platform, address and browser allow. A fresh host is installed before each test and shared
 * through `host`, and `visit` gives it an address.
 */
import { afterAll, beforeEach, expect, test } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { NoHost, useHost } from '#engine/host/Host';
import { isThirdSDKLogin, isWXJSAPIEnv } from './editions';
import { getQuery, getQueryHashString, setHashString } from './page';

let host: NoHost;
beforeEach(() => {
  // `setHash` replaces the address by a changed copy, so a later read sees what was written. It
  // needs an address, so `visit` has to come first.
  host = Object.assign(new NoHost(), {
    setHash(text: string) {
      const url = new URL(host.address as URL);
      url.hash = text;
      host.address = url;
    },
  });
  useHost(host);
});
afterAll(() => useHost());

const visit = (tail: string) => {
  host.address = new URL(`https://sea.example/play${tail}`);
};

// A name without "=" counts as missing, while "id=" gives an empty text. "%E4" alone isn't valid
// UTF-8, so `decodeURIComponent` throws and `unescape` turns it into "ä".
test.each([
  ['?uid=5&id=7', '7'],
  ['?uid=5', null],
  ['?ID=5', null],
  ['?id', null],
  ['?id=&a=1', ''],
  ['?id=a=b&c', 'a=b'],
  ['?id=%41%u4e2d+%E4%B8%AD', 'A中+中'],
  ['?id=%E4', 'ä'],
  ['', null],
])('the parameter "id" of the query %j is %j', (tail, expected) => {
  visit(tail);
  expect(getQuery('id')).toBe(expected);
});

test('values after "#" can be read, changed and added, and the case of their names makes no difference', () => {
  expect(getQueryHashString('inviteUid')).toBeNull();
  visit('#INVITEUID=5');
  expect(getQueryHashString('inviteUid')).toBe('5');
  setHashString('inviteUid', '7');
  setHashString('from', 'a&b');
  // The first write replaced INVITEUID in its place, with the new spelling. The second was
  // appended, with its "&" encoded so that it doesn't split the pair.
  expect(host.address?.hash).toBe('#inviteUid=7&from=a%26b');
  expect(getQueryHashString('from')).toBe('a&b');
  host.globals.wx = {};
  expect(getQueryHashString('from')).toBeNull();
});

test.each([
  [1000, '', false],
  [1000, '?isThird=true', true],
  [10013, '', true],
  [800004, '?isThird=true', false],
])('whether the platform %i with the query %j has its own accounts: %s', (platform, tail, expected) => {
  visit(tail);
  const { release } = AppConfig;
  AppConfig.release = { ...release, APP_PLAT: platform };
  expect(isThirdSDKLogin()).toBe(expected);
  AppConfig.release = release;
});

test.each([
  ['Chrome', {}, false],
  ['MQQBrowser/6', {}, true],
  ['MQQBrowser/6', null, false],
  ['MicroMessenger/8', null, true],
])('whether the web edition in %s with the bridge %j can use the chat app: %s', (userAgent, bridge, expected) => {
  visit('');
  addresses.webEditions.splice(0, 1, 'sea.example');
  host.globals = { navigator: { userAgent }, WeixinJSBridge: bridge };
  expect(isWXJSAPIEnv()).toBe(expected);
});
