/*
 * Checks which links let a device log in to a channel's account. `link` asks for an address, which
 * may vouch for the account, and `enter` then tries to log in from a given device and returns
 * `'in'` or the error code.
 */
import { expect, it, vi } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { LoginWay } from '#proto/LoginWay';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('a player whom a channel has sent can log in once, and after that only on the same device', async () => {
  const { port } = await startTestServer({ director: true });
  const get = (path: string) => fetch(`http://127.0.0.1:${port}${path}`);
  const link = async (query = '') => (await get(`/channels/link?code=10079${query}`)).json();
  const { user, pass, address } = await link();
  const enter = async (MachineID: string, name = `xchd_10079_${user}`, AccountType = LoginWay.account) => {
    const visitor = await Visitor.connect(port);
    visitor.send('LoginFastReq', { UniqueID: name, MachineID, AccountType, LoginPass: '0' });
    // Waits for either answer, since a refused login brings `OperateError` instead of
    // `LoginFastReq`.
    const answer = await vi.waitUntil(() => visitor.heard.find(({ name }) => name === 'LoginFastReq' || name === 'OperateError'), 3000);
    return answer.name === 'LoginFastReq' ? 'in' : (await visitor.next('OperateError')).ErrorCode;
  };
  expect(await enter('phone', 'xchd_10079_42')).toBe(ErrorCodeType.NotRegister);
  // The second login needs no new link, because the first has made this device known.
  for (let i = 0; i < 2; i++) expect(await enter('phone')).toBe('in');
  for (const way of [LoginWay.account, LoginWay.visitor]) {
    expect(await enter('other', undefined, way)).toBe(ErrorCodeType.Passwd_Incorrect);
  }
  // Somebody who finds the address later has no pass, and the channel vouches for a player only for a short time.
  const attempts = [() => get(address), () => link(`&player=${user}`), () => link(`&pass=${pass}&wrong=1`), () => link(`&pass=${user}`)];
  // None of these may vouch for the account. The last one passes the player's name off as a pass,
  // which leads to a different user.
  for (const attempt of attempts) {
    await attempt();
    expect(await enter('other')).toBe(ErrorCodeType.Passwd_Incorrect);
  }
  await link(`&pass=${pass}`);
  // The right pass was shown, but an hour later that no longer counts. A fresh link followed at
  // once by a login works.
  await direct(port, 'clock', { forward: 3600 });
  expect(await enter('other')).toBe(ErrorCodeType.Passwd_Incorrect);
  await link(`&pass=${pass}`);
  expect(await enter('other')).toBe('in');
});
