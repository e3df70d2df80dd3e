/*
 * Tests the director from both of its ends: orders go in as web requests to a test server, and
 * their effects are read from the replies or from the messages that visitors receive on their own
 * connections. Each test starts a server of its own, so a silenced line, a refusal or a forwarded
 * clock never reaches the next test. Within a test the order counts, because later steps build on
 * accounts and connections that earlier ones have left.
 */
import { describe, expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { KickPlayerReason } from '#proto/KickPlayerReason';
import type { Feature } from './Feature';
import { direct } from './testing/call';
import { startTestServer } from './testing/startTestServer';
import { Visitor } from './testing/Visitor';

describe('the director', () => {
  it('doesn’t exist unless it was turned on', async () => {
    const { port } = await startTestServer();
    expect((await direct(port, 'clock', { forward: 1 })).status).toBe(404);
  });

  // Browsers send the text `null` as the origin of sandboxed frames, so it has to be refused like
  // any foreign origin and not be taken for a missing header.
  it.each([{ Host: 'rebound.example' }, { Origin: 'http://elsewhere.example' }, { Origin: 'null' }])(
    'refuses pages of another origin: %j',
    async (headers) => {
      const { port } = await startTestServer({ director: true });
      expect((await direct(port, 'clock', { forward: 1 }, headers)).status).toBe(403);
    },
  );

  it('puts an account into any state, whether its player has come already or not', async () => {
    const { port } = await startTestServer({ director: true });
    await direct(port, 'account', {
      who: 'anna',
      profile: { Score: 9000310305, VipLevel: 12 },
      features: { bag: { items: { 20000: 3 } } },
    });
    // The account was created by the order above, before any login. Logging in under the same name
    // opens it, and `Level` comes from the defaults, because merging touched only the posted
    // fields.
    const visitor = await Visitor.connect(port);
    visitor.send('LoginFastReq', { UniqueID: 'anna' });
    expect(await visitor.next('LoginFastReq')).toMatchObject({ Score: 9000310305, VipLevel: 12, Level: 1 });

    // The same account is now named by its id. In a merge null deletes a field while 0 is stored,
    // and items are merged key by key: 20000 keeps its 3 beside the new 20001.
    const change = { who: 10000001, profile: { FaceUrl: null, VipLevel: 0 }, features: { bag: { items: { 20001: 1 } } } };
    const { reply } = await direct(port, 'account', change);
    expect(JSON.parse(reply)).toMatchObject({
      profile: { Score: 9000310305, VipLevel: 0 },
      features: { bag: { items: { 20000: 3, 20001: 1 } } },
    });
  });

  it('sends messages, errors and kicks to one player or all, and can silence, cut and refuse connections', async () => {
    const { port } = await startTestServer({ director: true });
    const anna = await Visitor.enter(port, 'anna');
    const bert = await Visitor.enter(port, 'bert');
    await direct(port, 'push', { message: 'SyncTime', body: { ServerTime: 5 } });
    await direct(port, 'error', { who: 'bert', code: ErrorCodeType.ServerClosed });
    expect(await anna.next('SyncTime')).toEqual({ ServerTime: 5 });
    expect(await bert.next('SyncTime')).toEqual({ ServerTime: 5 });
    expect(await bert.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.ServerClosed });

    // Without `who` this reaches both players, so bert gets a lobby kick first and then the kick
    // with a reason.
    await direct(port, 'kick', {});
    await direct(port, 'kick', { who: 'bert', reason: KickPlayerReason.ServerClose });
    await anna.next('LobbryKickPlayer');
    expect(await bert.next('KickPlayer')).toEqual({ Reason: KickPlayerReason.ServerClose });

    await direct(port, 'silence', { who: 'bert' });
    bert.send('SyncTime', { ClientTime: 1 });
    anna.send('SyncTime', { ClientTime: 1 });
    // Waiting for anna's answer gives bert's earlier request time to be handled while he is still
    // silent. If silence failed, his next `SyncTime` would carry 1 and not 2.
    await anna.next('SyncTime');
    await direct(port, 'silence', { who: 'bert', on: false });
    bert.send('SyncTime', { ClientTime: 2 });
    expect(await bert.next('SyncTime')).toMatchObject({ ClientTime: 2 });

    await direct(port, 'drop', { who: 'anna' });
    await expect(anna.next('HeartBeat')).rejects.toThrow('the connection was closed');
    await direct(port, 'refuse', {});
    await expect(Visitor.enter(port, 'anna')).rejects.toThrow('the connection was closed');
    await direct(port, 'refuse', { on: false });
    await Visitor.enter(port, 'anna');
  });

  it('sets the clock forward', async () => {
    const { port } = await startTestServer({ director: true, now: () => 1000 });
    // 1000 ms plus 3600 × 1000 ms makes 3601000. The login below shows that game messages read the
    // same clock.
    expect((await direct(port, 'clock', { forward: 3600 })).reply).toBe('{"now":3601000}');
    const visitor = await Visitor.enter(port, 'anna');
    visitor.send('SyncTime');
    expect(await visitor.next('SyncTime')).toMatchObject({ ServerTime: 3601000 });
  });

  it('knows the commands of features', async () => {
    const feature: Feature = { director: { greet: ({ name }, world) => ({ greeting: `${name}, ${world.players.length}` }) } };
    const { port } = await startTestServer({ director: true, features: { feature } });
    expect((await direct(port, 'greet', { name: 'anna' })).reply).toBe('{"greeting":"anna, 0"}');
    // Built-in commands are entered before those of features, so a second `push` stops the server
    // from starting.
    await expect(startTestServer({ director: true, features: { feature: { director: { push: () => {} } } } })).rejects.toThrow(
      'already has the command push',
    );
  });

  it.each([
    ['push', { message: 'Nonsense' }, 400, 'there is no message Nonsense'],
    ['push', { message: 'SyncTime', body: { ServerTime: '5' } }, 400, 'SyncTimeResp.ServerTime needs a whole number'],
    ['error', { who: 'cleo', code: 1 }, 404, 'cleo is not logged in'],
    ['account', { who: '' }, 400, 'who is the id or the name'],
    ['clock', { forward: -1 }, 400, 'forward is a number of seconds'],
  ])('says what is wrong with %s %j', async (command, order, status, reason) => {
    const { port } = await startTestServer({ director: true });
    // Somebody has to be online: a push goes through the open connections, and with none of them
    // the body with the wrong type would never be sent and so never be refused.
    await Visitor.enter(port, 'anna');
    const answer = await direct(port, command, order);
    expect(answer.status).toBe(status);
    expect(answer.reply).toContain(reason);
  });
});
