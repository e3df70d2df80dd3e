/*
 * Exercises the login from the outside: each test starts its own server, connects visitors to its
 * port, sends login messages and compares the answers, which it awaits by message name. A visitor
 * keeps messages that nobody has asked for yet, so answers can be fetched in another order than
 * they arrived. Passwords, profiles and the clock are changed through `direct`, on servers started
 * with `director: true`. Ids count up from 10000001 in an empty data folder, so they show which
 * account was opened or created.
 */
import { readdirSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { type MessageName, messageAt } from '#proto/messages';
import { Accounts } from '../../accounts/Accounts';
import { direct } from '../../testing/call';
import { startTestServer, temporaryFolder } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

describe('login', () => {
  it('greets a connection, creates an account at the first login and finds it at the next one', async () => {
    // One minute before midnight, plus half a second that `RegisterDate` must drop because it
    // counts whole seconds.
    let now = new Date(2026, 0, 30, 23, 59, 0, 500).getTime();
    const RegisterDate = Math.floor(now / 1000);
    const { port } = await startTestServer({ now: () => now });
    const first = await Visitor.connect(port);
    await first.next('ServerInited');
    first.send('LoginFastReq', { UniqueID: 'anna', MachineID: 'phone' });
    const record = await first.next('LoginFastReq');
    expect(record).toMatchObject({ UserID: 10000001, IsNew: true, RegisterDays: 1, RegisterDate, Lottery: 0 });

    // Only 24 hours and one minute later, but already the third calendar day after January 30 and
    // 31. Counting spans of 24 hours would give 2 instead of 3.
    now = new Date(2026, 1, 1).getTime();
    const second = await Visitor.connect(port);
    second.send('LoginFastReq', { UniqueID: 'anna', MachineID: 'phone' });
    expect(await second.next('LoginFastReq')).toEqual({ ...record, IsNew: false, RegisterDays: 3 });
    second.send('LoginFastReq', { UniqueID: 'bert' });
    expect(await second.next('LoginFastReq')).toMatchObject({ UserID: 10000002, IsNew: true });
  });

  it('ends the login on the old device when a player logs in on another one', async () => {
    const { port, lines } = await startTestServer();
    const old = await Visitor.enter(port, 'anna');
    const fresh = await Visitor.enter(port, 'anna');
    expect(await old.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.OtherMachineLogin });
    // The old connection stays open but counts as a guest again. `SyncTime` is refused without an
    // answer, while `HeartBeat` needs no login. Waiting for the answer to the later message
    // ensures that the earlier one has been handled before the log is compared.
    old.send('SyncTime');
    old.send('HeartBeat');
    await old.next('HeartBeat');
    expect(lines).toEqual(['guest: refused SyncTime before the login']);
    fresh.send('SyncTime');
    await fresh.next('SyncTime');
  });

  it('lets players reconnect, but creates no account for it', async () => {
    const { port } = await startTestServer();
    await Visitor.enter(port, 'anna');
    const again = await Visitor.connect(port);
    again.send('ReconnectLoginFastReq', { UniqueID: 'anna' });
    expect(await again.next('ReconnectLoginFastReq')).toMatchObject({ UserID: 10000001 });
    // Nobody has this name. `LoginFastReq` would create the account, but a reconnecting client
    // already shows a player, so it gets an error instead.
    again.send('ReconnectLoginFastReq', { UniqueID: 'bert' });
    expect(await again.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.BlackList });
  });

  it('tells a player’s switches before it answers the login, and the balances on request', async () => {
    const { port } = await startTestServer({ director: true });
    await direct(port, 'account', { who: 'anna', profile: { Diamond: 5 }, features: { switches: { NewUserGoFish: 1 } } });
    const visitor = await Visitor.connect(port);
    await visitor.next('ServerInited');
    const order: (MessageName | undefined)[] = [];
    // `next` finds a message by its name and so can't tell which came first. The order is
    // therefore recorded from the raw frames, whose 16-bit numbers at bytes 4 and 6 identify the
    // message.
    visitor.socket.on('message', (frame: Buffer) => order.push(messageAt(frame.readUInt16LE(4), frame.readUInt16LE(6))));
    visitor.send('LoginFastReq', { UniqueID: 'anna' });
    await visitor.next('LoginFastReq');
    // A missing `UserConfigResp` would have the index -1 and pass here, so the next line also
    // waits for it.
    expect(order.indexOf('LoginFastReq')).toBeGreaterThan(order.indexOf('UserConfigResp'));
    expect(await visitor.next('UserConfigResp')).toMatchObject({ SpreaderConfig: expect.stringContaining('"NewUserGoFish":1') });
    // The answer describes the player who is logged in, whatever `UserID` is asked for.
    visitor.send('UserInfo', { UserID: 1 });
    expect(await visitor.next('UserInfo')).toMatchObject({ Score: 10000, Diamond: 5, VipLevel: 0, NickName: 'Player10000001' });
  });

  // A missing name is treated like an empty one. The other name is one character longer than the
  // 64 that are allowed.
  it.each([
    ['no name', { MachineID: 'phone' }],
    ['an endless name', { UniqueID: 'a'.repeat(65) }],
  ])('refuses %s', async (_, request) => {
    const { port } = await startTestServer();
    const visitor = await Visitor.connect(port);
    visitor.send('LoginFastReq', request);
    expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.BlackList });
  });

  it('creates no more than five accounts on one connection', async () => {
    const { port } = await startTestServer();
    const visitor = await Visitor.connect(port);
    // Six new names, then the first one again. The sixth, `f`, is refused, but the limit concerns
    // only creation, so `a` still opens afterwards.
    for (const UniqueID of ['a', 'b', 'c', 'd', 'e', 'f', 'a']) visitor.send('LoginFastReq', { UniqueID });
    expect(await visitor.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.RegisterLimit });
    const ids = [];
    // Six answers for seven requests: five new accounts and the second login of `a`, which gets
    // its old id.
    for (let i = 0; i < 6; i++) ids.push((await visitor.next('LoginFastReq')).UserID);
    expect(ids).toEqual([10000001, 10000002, 10000003, 10000004, 10000005, 10000001]);
  });

  it('deletes the oldest of five hundred accounts without progress, but none whose player has caught something or has diamonds', async () => {
    const data = temporaryFolder();
    const before = new Accounts(data, () => {});
    // Creates 503 accounts with the ids 10000001 to 10000503. Names `0`, `1` and `2` each get a
    // different reason to be kept: a level, diamonds and experience. That leaves exactly 500
    // without progress, `3` to `502`.
    for (let i = 0; i <= 502; i++) before.create(`${i}`, 0).profile.Level = i === 0 ? 2 : 1;
    Object.assign(before.find('1')?.profile ?? {}, { Diamond: 10 });
    Object.assign(before.find('2')?.profile ?? {}, { Experience: 1 });
    // The server reads the accounts from this folder, so they must be on disk before it starts.
    before.saveAll();
    const { port } = await startTestServer({ data });
    const visitor = await Visitor.enter(port, 'anna');
    // Anna is the 501st account without progress. Logging in under another name on her connection
    // makes her leave, and only that starts the deletion.
    visitor.send('LoginFastReq', { UniqueID: '502' });
    await visitor.next('LoginFastReq');
    const kept = readdirSync(data).filter((file) => file.endsWith('.json'));
    // Of 504 accounts one is gone: 10000004, which is name `3`, the oldest without progress. The
    // three older ones had something to keep.
    expect([kept.length, ...kept.sort().slice(0, 4)]).toEqual([503, '10000001.json', '10000002.json', '10000003.json', '10000005.json']);
  });

  it('asks new devices for the password, but not those that were used before', async () => {
    const { port } = await startTestServer({ director: true });
    await Visitor.enter(port, 'anna');
    await direct(port, 'account', { who: 'anna', password: 'secret' });

    // The order matters. Both `0` and an empty password mean that nothing was typed, which is
    // enough only on a known device, here `anna` from the first login. The right password then
    // makes `tablet` known too, so the last attempt repeats the first one and succeeds.
    const attempts = [
      { MachineID: 'tablet', LoginPass: '0', answer: 'OperateError' },
      { MachineID: undefined, LoginPass: '', answer: 'OperateError' },
      { MachineID: 'anna', LoginPass: '0', answer: 'LoginFastReq' },
      { MachineID: 'tablet', LoginPass: 'secret', answer: 'LoginFastReq' },
      { MachineID: 'tablet', LoginPass: '0', answer: 'LoginFastReq' },
    ] as const;
    const visitor = await Visitor.connect(port);
    for (const { answer, ...request } of attempts) {
      visitor.send('LoginFastReq', { UniqueID: 'anna', ...request });
      await visitor.next(answer);
    }
  });

  it('refuses strangers for a while after ten wrong passwords, but not the owner’s device', async () => {
    const { port } = await startTestServer({ director: true });
    await Visitor.enter(port, 'anna');
    await direct(port, 'account', { who: 'anna', password: 'secret' });
    const visitor = await Visitor.connect(port);
    const logIn = (MachineID: string, LoginPass: string) => visitor.send('LoginFastReq', { UniqueID: 'anna', MachineID, LoginPass });
    for (let i = 0; i < 10; i++) logIn('tablet', `guess ${i}`);
    for (let i = 0; i < 10; i++) expect((await visitor.next('OperateError')).ErrorCode).toBe(ErrorCodeType.Passwd_Incorrect);
    // Even the right password is refused now, with another error, so a stranger can't learn that
    // it was right.
    logIn('tablet', 'secret');
    expect((await visitor.next('OperateError')).ErrorCode).toBe(ErrorCodeType.OP_Times_Frequent);
    // The password is typed here on purpose. With `0` the known device would open the account
    // without any password check, and the limit wouldn't be tested.
    logIn('anna', 'secret');
    await visitor.next('LoginFastReq');
    // In seconds, so a quarter of an hour.
    await direct(port, 'clock', { forward: 900 });
    logIn('tablet', 'secret');
    await visitor.next('LoginFastReq');
  });
});
