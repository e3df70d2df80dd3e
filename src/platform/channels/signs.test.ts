/*
 * Compares what the channel adapters send with texts and hashes that are worked out here by hand.
 * `open` prepares a host and returns the adapter for a platform code. Whatever then reaches a page
 * object, the host's `post` or `fetch` overwrites `told`, so a test that expects an order must
 * wait for the right record to arrive. Logins are counted through `connect`, which never opens a
 * socket here, and refusals through `said`.
 */
import { createHash } from 'node:crypto';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { PlayerRecord } from '#data/PlayerRecord';
import { NoHost, useHost } from '#engine/host/Host';
import { ManualClock } from '#engine/time/ManualClock';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { createAdapter } from '../adapters';
import type { ChannelSDK } from '../ChannelSDK';
import type { SDKBase } from '../SDKBase';

// The texts that the game and certain channels have agreed to sign.

const said = vi.hoisted(() => vi.fn());
vi.mock('#common/navigation/overlays', () => ({ alertTxt: said, clearWaiting() {}, waiting() {} }));
vi.mock('#common/navigation/places', () => ({ showLogin() {} }));
vi.spyOn(console, 'debug').mockImplementation(() => {});
const connect = vi.spyOn(SocketMgrSender, 'doConnect').mockImplementation(() => {});
afterAll(() => useHost());

type Told = Record<string, unknown>;

const md5 = (text: string) => createHash('md5').update(text).digest('hex');
const key = 'k3y';
/**
 * In milliseconds, and a multiple of 1000, so `now / 1000` gives the whole number 1800000000 where
 * a channel wants seconds.
 */
const now = 1_800_000_000_000;
/** The last message to the channel. */
let told: Told;
let host: NoHost;

beforeEach(() => {
  ManualClock.install(now);
  connect.mockClear();
  // The name mixes Chinese characters, a space and a Latin letter, so raw, URL-encoded and escaped
  // forms all give different signatures.
  PlayerRecord.replace({
    UserID: 7,
    NickName: '船长 A',
    Level: 3,
    VipLevel: 0,
    Cannon: 50,
    Score: 0,
    SMoney: 5,
    PropInfo: [],
    CrabProp: [],
  });
  // One answer serves the different orders, so it holds the fields of several channels. A request
  // with a body is recorded by that body, one without by its query.
  vi.stubGlobal('fetch', async (url: string, { body }: { body?: string } = {}) => {
    told = body ? JSON.parse(body) : Object.fromEntries(new URL(url).searchParams);
    return Response.json({
      code: 'success',
      data: { amount: 6, cpOrderId: 'o1', subject: 'Coins', goods_name: '金币', goods_id: '9', order: 'o1' },
    });
  });
});

function open(code: number, query = ''): SDKBase {
  // A JSON text is parsed; anything else is kept whole as `text`, with an object's fields also
  // copied to the top level. That way `told.sign` works whether a channel gets an object or its
  // JSON.
  const hears = (record: unknown) => {
    told = typeof record === 'string' && record.startsWith('{') ? JSON.parse(record) : { text: record, ...(record as object) };
  };
  // Any property read from the page gives `hears`, so a method needn't be listed here, but only
  // its first argument is recorded.
  const page = new Proxy({}, { get: () => hears });
  const names = ['xgGame', 'XG_H5_GAME_SDK', 'sdw', 'jsSDK', 'h5Game360'];
  host = Object.assign(new NoHost(), { post: (_to: string, record: unknown) => hears(record), restart: vi.fn() });
  host.globals = Object.fromEntries(names.map((name) => [name, page]));
  host.globals.CHANNEL = { key, parent: 'https://channel.example', reports: 'https://channel.example' };
  host.address = new URL(`https://sea.example/?${query}`);
  useHost(host);
  Object.assign(AppConfig.release, { APP_PLAT: code, APP_CHANEL: code === 1000 ? 20003 : code });
  const sdk = createAdapter(code);
  // Reports contain the channel's player id, which a login would normally set; these tests mostly
  // report without logging in.
  sdk.UniqueID = 'u1';
  return sdk;
}

// The expected text is a function because 10080 signs a time that is read back from the record.
// For 10063, the space in the name must become %20, not a plus sign.
test.each<[number, (record: Told) => string]>([
  [10080, ({ time }) => `1510u17${time}${key}`],
  [10052, () => `game_appid=&level=3&power=50&role_id=7&role_name=船长 A&server_id=1&server_name=hall&user_id=u1${key}`],
  [
    10063,
    () =>
      `channelExt=x&combat_number=50&game_appid=&role_id=7&role_level=3&role_name=%E8%88%B9%E9%95%BF%20A&server_id=1&server_name=hall&timestamp=${now}&user_id=u1${key}`,
  ],
  [10045, () => `app_id=Zorvane&fighting=50&roleId=7&roleName=船长 A&level=3&secret_key=${key}&serverId=1&serverName=hall&user_id=u1`],
])('the channel %i gets signed reports', async (code, text) => {
  open(code, 'channelExt=x').dateReport({ sdkName: 'sdw' });
  expect(told.sign).toBe(md5(text(told)));
});

// Without `openid` in the link, the name `wxopenid` must be missing from the text altogether, not
// just have an empty value.
test('the signature of an order only contains the chat app’s id if there is one', async () => {
  const sign = async (query: string) => {
    const link = `channel=1&appid=5&time=9&uid=u1${key}`;
    const sdk = open(10003, `channel=1&appid=5&time=9&uid=u1&cburl=c&sign=${md5(link)}${query}`);
    sdk.doLogin();
    sdk.pay(1);
    // The request for the order is recorded first. Only the message to the channel has an
    // `accountId`.
    await vi.waitUntil(() => told.accountId);
    return told.sign;
  };
  const text = `accountId=u1&amount=6&appId=5&call_back_url=c&channel=1&cpOrderId=o1&merchant_url=c&subject=Coins&timestamp=${now / 1000}`;
  expect(await sign('')).toBe(md5(text + key));
  expect(await sign('&openid=w')).toBe(md5(`${text}&wxopenid=w${key}`));
});

test('a purchase is reported once, with escape codes for Chinese characters', async () => {
  const sdk = open(10023) as ChannelSDK;
  sdk.pay(9);
  // The amount in the report comes from the answer to the order, so reporting has to wait until
  // the order is kept.
  await vi.waitUntil(() => sdk.kept.order);
  sdk.dateReport({ sdkName: 'bnl', type: 'paysuccess' });
  // The signature covers the other fields in the order in which they were sent, which
  // `Object.entries` preserves here.
  const { sign, ...record } = told;
  expect(record).toMatchObject({ goods_name: '\\u91d1\\u5e01', role_name: '\\u8239\\u957f A', pay_amount: 6 });
  const text = Object.entries(record).map(([name, value]) => `${name}=${value}`);
  expect(sign).toBe(
    createHash('sha1')
      .update(`${text.join('&')}&secret_key=${key}`)
      .digest('hex'),
  );
  // Any further report would replace this empty record, so it shows that the second call sent
  // nothing.
  told = {};
  sdk.dateReport({ sdkName: 'bnl', type: 'paysuccess' });
  expect(told).toEqual({});
});

test('an app only gets values that aren’t empty', () => {
  open(1000, 'isThird=true').dateReport({ sdkName: 'sdw' });
  // The pattern is anchored at both ends, so an additional parameter, even an empty one, makes the
  // test fail.
  expect(told.text).toMatch(
    /^js:\/\/dateReport\?sdkName=sdw&roleCreateTime=\d+&uid=u1&roleName=船长 A&roleID=7&rolePower=50&serverID=1&serverName=大厅&roleLevel=3$/,
  );
});

test('a page is opened by the app around the game, or by the game if there is no such app', () => {
  open(1000).openUrl('https://pay.example/?a=b&c=d');
  expect(told.text).toBe('js://pay?url=https://pay.example/?a=b&c=d');
  const opens = vi.fn(() => true);
  // This host lacks the page objects and the `post` of `open`, which leaves the adapter only the
  // host's own `open`.
  useHost(Object.assign(new NoHost(), { open: opens }));
  createAdapter(1000).openUrl('https://pay.example');
  expect(opens).toHaveBeenCalledWith('https://pay.example');
});

// The limit of 900 seconds is inclusive: 899 still logs in at once. A time in the future counts as
// fresh, and an empty one as too old.
test.each([
  [899, 0],
  [900, 1],
  [-60, 0],
  [null, 1],
])('a link that is %s seconds old reloads the page %i times, and then logs in', (age, reloads) => {
  const time = age === null ? '' : `${now / 1000 - age}`;
  // The signed text has a fixed order, with `time` before `server_id`, although the link names
  // them the other way round.
  const sdk = open(10046, `qid=u1&server_id=1&time=${time}&sign=${md5(`qid=u1&time=${time}&server_id=1${key}`)}`);
  const done = () => [vi.mocked(host.restart).mock.calls.length, connect.mock.calls.length];
  // `restart` is a mock, so the same adapter survives the reload. Its next `doLogin` must go on to
  // connect, or an old link would reload the page forever.
  for (let i = 1; i <= reloads; i++) {
    sdk.doLogin();
    expect(done()).toEqual([i, 0]);
  }
  sdk.doLogin();
  expect(done()).toEqual([reloads, 1]);
});

test('a link that names no player is refused, even if it is signed correctly', () => {
  // The signed text is `appid` directly followed by `userid`, which leaves just 5 when the player
  // is empty.
  open(10041, `appid=5&userid=&sign=${md5('5').toUpperCase()}`).doLogin();
  expect([said.mock.calls, connect.mock.calls]).toEqual([[['签名校验失败']], []]);
});

// An empty `vaildCode` is accepted but a missing one isn't, while `userid` must have a value.
test.each([
  ['userid=u1&vaildCode=&sign=s&time=9', 1],
  ['userid=&vaildCode=c&sign=s&time=9', 0],
  ['userid=u1&sign=s&time=9', 0],
])('the link %j, whose signature only the channel can check, logs in %i times', (link, logins) => {
  said.mockClear();
  open(10040, link).doLogin();
  expect([connect.mock.calls.length, said.mock.calls.length]).toEqual([logins, 1 - logins]);
});

// The prefix for 10041 contains the link's `appid`, 10044, rather than the platform code.
test.each([
  [10079, 'xchd_10079_', `time=1&userId=u1&sign=${md5(`1u1${key}`)}`],
  [10041, 'yy_10044_', `appid=10044&userid=u1&sign=${md5('10044u1').toUpperCase()}`],
  [10073, 'jjw_10073_', 'regid=u1'],
])('on the channel %i, the last player can only continue if the page’s link names the same one', (code, prefix, link) => {
  // Another player and the bare id without its prefix are both turned down; only the full account
  // name connects.
  for (const account of [`${prefix}u2`, 'u1', `${prefix}u1`]) {
    connect.mockClear();
    open(code, link).goOn(account);
    expect(connect.mock.calls.length, account).toBe(account === `${prefix}u1` ? 1 : 0);
  }
});
