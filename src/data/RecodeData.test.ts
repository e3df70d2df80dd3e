/*
 * Checks which requests RecodeData sends and what it remembers for each player. A stub of fetch
 * collects the paths of the requests, and the list is emptied before each test.
 */
import '../wiring';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Channel } from '#GameUtils/ports/Channel';
import { PlayerRecord } from './PlayerRecord';
import { RecodeData } from './RecodeData';
import { loadTables } from './testing/content';

const sent: string[] = [];

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.stubGlobal('fetch', async (url: string) => {
    sent.push(url.replace(/^.*?:\/\/[^/]*/, ''));
    return new Response('');
  });
  await loadTables();
});
beforeEach(() => {
  sent.length = 0;
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7 });
});

const point = (id: number, user = 7) => `/api/task/user_Burying_point?point_ID=${id}&UserID=${user}&SpreaderID=800004`;

test('some tracking points are sent once for each player, others always, unknown ones never', () => {
  // Point 1 has no limit, so it is sent twice. Point 146 may be sent once, and 155 has no row. The
  // count's key contains the user's number, so player 8 can send 146 again below.
  for (const id of [1, 1, 146, 146, 155]) RecodeData.sendRecodeById(id);
  expect(sent.splice(0)).toEqual([point(1), point(1), point(146)]);
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 8 });
  RecodeData.sendRecodeById(146);
  for (const multiple of [100, 100, 110]) RecodeData.sendRecodeByCannon(multiple, 1);
  RecodeData.sendRecodeByCannon(100, 2);
  expect(sent).toEqual([point(146, 8), point(167, 8)]);
});

test("lines for the server's log are sent in one message, and an empty list isn't sent", () => {
  Channel.sendLogToServer(['玩家 & 7', 'b']);
  Channel.sendLogToServer([]);
  // The text must be encoded, because a bare & would end the msg parameter after the first few
  // characters.
  expect(sent).toEqual([`/home/log/info_log?msg=${encodeURIComponent('["玩家 & 7","b"]')}`]);
});

test('each player has marks of their own', () => {
  RecodeData.saveBankruptcyRecode(1);
  RecodeData.setRecodeAutoMatchHelp(true);
  expect([RecodeData.readBankruptcyRecode(), RecodeData.getRecodeAutoMatchHelp()]).toEqual([1, 1]);
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 9 });
  expect([RecodeData.readBankruptcyRecode(), RecodeData.getRecodeAutoMatchHelp()]).toEqual([0, 0]);
});
