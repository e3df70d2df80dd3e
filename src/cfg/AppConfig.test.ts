/*
 * Checks how the local server's addresses follow from the page's address, and how values set by
 * the surrounding page override the release's defaults.
 */
import { expect, test } from 'vitest';
import { readRelease } from './AppConfig';
import { localServer } from './addresses';

// A port of its own replaces the page's. Without one, https implies 443, and a page from a file
// falls back to localhost.
test.each([
  ['http://192.168.1.7:30000/?chanel=1', undefined, 'http://192.168.1.7:30000', 'ws://192.168.1.7', 30000],
  ['http://localhost:8080/', undefined, 'http://localhost:8080', 'ws://localhost', 8080],
  ['http://localhost:5173/', '30001', 'http://localhost:30001', 'ws://localhost', 30001],
  ['https://sea.example/play/', undefined, 'https://sea.example', 'wss://sea.example', 443],
  ['file:///index.html', '30000', 'http://localhost:30000', 'ws://localhost', 30000],
])('finds the addresses of the local server for the page %s', (page, ownPort, web, game, port) => {
  expect(localServer(new URL(page), ownPort)).toMatchObject({ web, game, port });
});

test('the page around the game can set some of the release’s values', () => {
  expect(readRelease({})).toMatchObject({ SERVER_HOST: 'ws://localhost', CHARGE_TEST: 0, APP_CHANEL: 800004, APP_PLAT: 800004 });
  // The numeric text '2001' becomes a number, while 'x' isn't finite and leaves the default
  // 800004. A given host also switches the port to 30000.
  const page = { SERVER_HOST: 'wss://sea.example', Pay: 1, APP_CHANEL: '2001', APP_PLAT: 'x' };
  const release = { SERVER_HOST: 'wss://sea.example', SERVER_PORT: 30000, CHARGE_TEST: 1, APP_CHANEL: 2001, APP_PLAT: 800004 };
  expect(readRelease(page)).toMatchObject(release);
});
