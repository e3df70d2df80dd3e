import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { NoHost, useHost } from '#engine/host/Host';
import { AppConfig } from '../../cfg/AppConfig';
import { addresses } from '../../cfg/addresses';
import { askChatApp, takeChannel } from './page';

const open = vi.fn();
let host: NoHost;
beforeEach(() => {
  open.mockClear();
  host = Object.assign(new NoHost(), { open });
  useHost(host);
  Object.assign(AppConfig.release, { APP_CHANEL: 800004, APP_PLAT: 800004 });
});
afterAll(() => useHost());

test.each([
  ['?chanel=671', {}, [671, 0]],
  ['?chanel=671', { APP_PLAT: '10003', APP_CHANEL: 5 }, [671, 10003]],
  ['', { APP_PLAT: 10003, APP_CHANEL: '5' }, [5, 10003]],
  ['', { APP_PLAT: 10003 }, [0, 10003]],
  ['?chanel=x', {}, [800004, 800004]],
])('a page at %j with %j belongs to the channel and platform %j', (query, globals, expected) => {
  host.address = new URL(`https://sea.example/${query}`);
  host.globals = globals;
  takeChannel();
  expect([AppConfig.release.APP_CHANEL, AppConfig.release.APP_PLAT]).toEqual(expected);
});

test('only a code that was asked for is taken from the chat app', () => {
  addresses.webEditions.push('sea.example');
  Object.assign(addresses, { chatLogin: 'https://chat.example', chatAppId: 'wx1' });
  AppConfig.release.APP_PLAT = 0;
  host.globals = { navigator: { userAgent: 'MicroMessenger' } };
  const visit = (query: string): URL | null => {
    open.mockClear();
    host.address = new URL(`https://sea.example/${query}`);
    askChatApp();
    return open.mock.calls[0] ? new URL(open.mock.calls[0][0]) : null;
  };
  const first = visit('?a=1')?.searchParams;
  expect([first?.get('appid'), first?.get('redirect_uri')]).toEqual(['wx1', 'https://sea.example/?a=1']);
  const forged = visit('?a=1&code=evil&state=0')?.searchParams;
  expect(forged?.get('redirect_uri')).toBe('https://sea.example/?a=1');
  expect(forged?.get('state')).not.toBe(first?.get('state'));
  expect(visit(`?code=good&state=${forged?.get('state')}`)).toBeNull();
});
