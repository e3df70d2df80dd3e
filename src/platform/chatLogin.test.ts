/*
 * Plays a series of visits to the web edition in one test, where each visit depends on the state
 * and the number of attempts that earlier ones stored. `visit` sets the address, runs `askChatApp`
 * and returns the login page that was opened, or null.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { NoHost, useHost } from '#engine/host/Host';
import { HttpManager } from '#network/http/HttpManager';
import { askChatApp } from './chatLogin';

afterAll(() => useHost());

test('the chat app’s code is only accepted if it was requested, and only a few attempts are made', () => {
  const open = vi.fn();
  const known = vi.fn();
  const host = Object.assign(new NoHost(), { open, globals: { navigator: { userAgent: 'MicroMessenger' } } });
  useHost(host);
  addresses.webEditions.push('sea.example');
  Object.assign(addresses, { chatLogin: 'https://chat.example', chatAppId: 'wx1' });
  AppConfig.release.APP_PLAT = 0;
  let answer = { status: 1, msg: 'anna' };
  // Replies before returning, so `visit` can look at `open` right after the call.
  vi.spyOn(HttpManager, 'getMessage').mockImplementation(async (_url, reply) => reply(JSON.stringify(answer), 200));
  const visit = (query: string): URL | null => {
    open.mockClear();
    host.address = new URL(`https://sea.example/${query}`);
    askChatApp(known);
    return open.mock.calls[0] ? new URL(open.mock.calls[0][0]) : null;
  };
  const stateOf = (page: URL | null) => page?.searchParams.get('state');
  const first = visit('?a=1');
  expect([first?.searchParams.get('appid'), first?.searchParams.get('redirect_uri')]).toEqual(['wx1', 'https://sea.example/?a=1']);
  // A wrong state starts a new request, and the returned address must have lost both `code` and
  // `state`.
  const forged = visit('?a=1&code=evil&state=0');
  expect(forged?.searchParams.get('redirect_uri')).toBe('https://sea.example/?a=1');
  expect(known).not.toHaveBeenCalled();
  expect(visit(`?code=good&state=${stateOf(forged)}`)).toBeNull();
  expect(known).toHaveBeenCalledWith('anna');

  answer = { status: 0, msg: 'used' };
  let page = visit('');
  let asked = 0;
  // The visit without a code stores 1 attempt. Two refused codes raise it to 2 and 3, and the
  // third opens no page, so `asked` ends at 3. The bound of 10 only stops a runaway loop.
  for (; page && asked < 10; asked++) page = visit(`?code=used&state=${stateOf(page)}`);
  expect(asked).toBe(3);
});
