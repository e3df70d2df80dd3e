/*
 * Checks what the server sends around a login, what it answers in the lobby, and what it does with
 * client reports. The first test records the order of messages on the socket, while the other two
 * also look at `lines`, the server's log output.
 */
import { expect, it } from 'vitest';
import { readFrames } from '#proto/frame';
import { messageAt } from '#proto/messages';
import { call, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('tells a player switches, purchases and rooms before it answers the login, and the bag after that', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', {
    who: 'anna',
    features: { bag: { items: { 20000: 3, 10201: 1 }, expires: { 10201: 1900000000 }, cannon: 1020110305 }, purchases: { MonthCard: 1 } },
  });
  // Connecting without logging in leaves time to attach the listener below, which would otherwise
  // miss what is sent before the login's answer.
  const anna = await Visitor.connect(port);
  const order: unknown[] = [];
  // One packet may carry several frames, so each is unpacked and noted by its message name.
  anna.socket.on('message', (packet: Buffer) => order.push(...readFrames(packet).frames.map(({ main, sub }) => messageAt(main, sub))));
  anna.send('LoginFastReq', { UniqueID: 'anna' });

  expect(await anna.next('BackPackResp')).toEqual({
    Info: {
      // Activities that run today add items for their draws.
      Info: expect.arrayContaining([
        { ID: 10201, Counts: 1, Expire: 1900000000 },
        { ID: 20000, Counts: 3 },
      ]),
    },
    CannonID: 1020110305,
  });
  // The login's answer divides the record: switches and rooms must stand before it, the bag after
  // it.
  const login = order.indexOf('LoginFastReq');
  expect(order.slice(0, login)).toEqual(expect.arrayContaining(['UserConfigResp', 'GameServerInfoResp']));
  expect(order.slice(login)).toContain('BackPackResp');
  expect(JSON.parse((await anna.next('UserConfigResp')).AppendConfig ?? '')).toMatchObject({ MonthCard: 1 });

  const rooms = (await anna.next('GameServerInfoResp')).Options.filter((room) => room.GameName === 'by');
  // Levels run on through the copies of a room family, so servers 101 to 112 have levels 1 to 12
  // instead of starting again at 1 after every fourth.
  expect(rooms.map(({ ServerID, Level }) => [ServerID, Level])).toEqual(Array.from({ length: 12 }, (_, i) => [101 + i, 1 + i]));
});

it('answers everything that the lobby asks for', async () => {
  const { port, lines } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile: { Lottery: 8 } });
  const anna = await Visitor.enter(port, 'anna');
  anna.send('GiftInfo');
  expect(await anna.next('GiftInfo')).toMatchObject({ Lottery: 8 });
  anna.send('LoginBroastcastMsg');
  expect(JSON.parse((await anna.next('BroastcastMessage')).Message ?? '')).toHaveProperty('en');
  // The loading window asks for these.
  const expected = {
    WealthInfoResp: { ActiveStatus: 0, Level: 1, Order: 1 },
    Task30DayInfosResp: { DayIndex: 1 },
    ActivityList: { Info: expect.arrayContaining([expect.objectContaining({ ActivityID: 3048 })]) },
    DailyRecharge: { ID: [] },
    ArtifactResp: { IDS: [0, 0, 0] },
  };
  // Each of these requests is answered by a message of the same name, so one name serves for
  // sending and waiting. `toMatchObject` leaves further fields unchecked.
  for (const [name, answer] of Object.entries(expected) as [keyof typeof expected, object][]) {
    anna.send(name);
    expect(await anna.next(name)).toMatchObject(answer);
  }
  // Stays empty only if none of the requests above made the server log something.
  expect(lines).toEqual([]);
});

it('accepts reports, but lets nobody write lines of their own into its log', async () => {
  const { port, lines } = await startTestServer({ director: true });
  // Point 147 is reported twice and must count as 2, while 1e9 must not appear in the totals at
  // all.
  for (const point of [147, 147, 77, 1e9]) await call(port, `/api/task/user_Burying_point?point_ID=${point}&UserID=1&SpreaderID=2`);
  expect(JSON.parse((await direct(port, 'points', {})).reply)).toEqual({ 77: 1, 147: 2 });
  // The encoded message contains a line break followed by text that looks like a log line of its
  // own. It must arrive as one quoted entry with the break escaped.
  await call(port, `/home/log/info_log?msg=${encodeURIComponent('a\nplayer 7: b')}`);
  expect(lines).toEqual(['"client: a\\nplayer 7: b"']);
});
