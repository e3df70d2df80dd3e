/*
 * Takes the addresses from the client's own configuration and requests each from a fresh server,
 * so a missing route or a wrong kind of answer fails the test.
 */
import { expect, it } from 'vitest';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { call } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';

it('answers all calls that a client makes before the login', async () => {
  const { port } = await startTestServer();
  const { UpdateUrl, URL_NOTICE_CFG, URL_CHK, URL_CONTROLL, PhpCfgUrl, URL_LOOKUP, URL_AGREEMENT, URL_DELETION_TERMS } = Cfg_Ver;
  const types = {
    json: [UpdateUrl(), URL_NOTICE_CFG(), URL_CHK(), URL_CONTROLL(), PhpCfgUrl(), URL_LOOKUP()],
    html: [
      URL_AGREEMENT(1),
      URL_AGREEMENT(2),
      ...[true, false].flatMap((one) => [URL_DELETION_TERMS(one, true), URL_DELETION_TERMS(one, false)]),
    ],
  };
  for (const [type, addresses] of Object.entries(types)) {
    for (const address of addresses) {
      const { pathname, search } = new URL(address);
      const { status, headers } = await call(port, pathname + search);
      // For example, `application/json; charset=utf-8` splits so that the second part is `json`.
      // The address is compared too, only so that a failure names it.
      expect([address, status, headers['content-type']?.split(/[/;]/)[1]]).toEqual([address, 200, type]);
    }
  }
});
