/*
 * Runs the real client against a local server that also plays the channels' pages and backends.
 * `visit` fetches a link for a platform code, builds a host from it and creates a new adapter;
 * from then on, page calls, messages, opened addresses and requests are collected in `heard`. The
 * main test follows one player from login to a paid order, and the later ones cover refused links,
 * refused orders and repeated logins. The server is shared by the tests, while the connection,
 * storage and records are reset before each.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { UserData } from '#data/UserData';
import { NoHost, useHost } from '#engine/host/Host';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { Channel } from '#GameUtils/ports/Channel';
import { Player } from '#GameUtils/ports/Player';
import { observe } from '#network/message/observe';
import type { GameSocket } from '#network/socket/GameSocket';
import { useSockets } from '#network/socket/GameSocket';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { FakeScreen } from '#network/testing/FakeScreen';
import { takeChannel } from '#views/login/page';
import { orderIn, playHost, type Visit } from '../../server/features/channels/host';
import { codes } from '../../server/features/channels/visits';
import { startServer } from '../../server/main';
import type { ChannelSDK } from './ChannelSDK';
import { shells } from './channels/shells';
import { current } from './current';
import { SDKManager } from './SDKManager';
import type { ShellSDK } from './ShellSDK';

// The local server's page imitates every channel, and the client plays there.

const said = vi.hoisted(() => vi.fn());
vi.mock('#common/navigation/overlays', () => ({ alertTxt: said, clearWaiting() {}, waiting() {} }));
vi.mock('#common/navigation/places', () => ({ showLogin() {} }));
/**
 * Only watched, not replaced: logins in this suite really open a socket.
 */
const connect = vi.spyOn(SocketMgrSender, 'doConnect');
vi.spyOn(console, 'debug').mockImplementation(() => {});

/** The id of something that is sold for real money. */
const goods = 7002;
/** In milliseconds. */
const patience = 10_000;

let origin: string;
let stop: () => Promise<void>;
/** Everything that the channel gets: on its page, through messages and addresses, and on its servers. */
let heard: [what: string, told: unknown][];
let host: NoHost;
/**
 * Taken before `fetch` is stubbed. The stub needs it to reach the server, and the tests use it for
 * requests of their own that mustn't appear in `heard`.
 */
const realFetch = fetch;

beforeAll(async () => {
  const data = mkdtempSync(join(tmpdir(), 'channels-'));
  // Port 0 lets the system choose a free port, so the addresses can only be set once the server
  // has started.
  const server = await startServer({ port: 0, data, log() {} });
  // The server stops first, so that it no longer uses the folder when it is deleted.
  stop = async () => {
    await server.stop();
    rmSync(data, { recursive: true, force: true });
  };
  origin = `http://127.0.0.1:${server.port}`;
  for (const name of ['web', 'orders', 'payPages'] as const) addresses[name] = origin;
  Object.assign(AppConfig.release, { SERVER_HOST: 'ws://127.0.0.1', SERVER_PORT: server.port });
  useSockets((url) => new WebSocket(url) as unknown as GameSocket);
  // The body is appended to the address in the record, so an order can be found in either. The new
  // response always has status 200, and an answer that isn't JSON makes the request fail.
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    hear(new URL(url).pathname, `${url}${init?.body ?? ''}`);
    const answer: object = await (await realFetch(url, init)).json();
    // Other backends than ours send numbers as texts.
    return new Response(JSON.stringify(answer, (_key, value) => (typeof value === 'number' ? `${value}` : value)));
  });
  new FakeScreen();
  // `enterAs` connects directly on this scene; on another it would first disconnect and load the
  // login scene.
  stage.show('ViewLogin', new Node());
  Player.enter = (account) => UserData.onReceiveData(account);
  Channel.dateReport = SDKManager.dateReport;
});
afterAll(() => {
  useHost();
  return stop();
});

// `enterAs` does nothing if the saved account is the same and still connected, so a connection and
// storage left by the previous test could suppress the next login.
beforeEach(() => {
  SocketMananger.disconnect(false);
  useStorage(new MemoryStorage());
  heard = [];
  said.mockClear();
  connect.mockClear();
});

const hear = (what: string, told: unknown) => heard.push([what, told]);

/** Opens the game on the channel's page. */
async function visit(code: number, more = ''): Promise<Visit> {
  const page = (await (await realFetch(`${origin}/channels/link?code=${code}${more}`)).json()) as Visit & { address: string };
  const open = (address: string) => hear('opens', address);
  // Pages opened in the browser and in another app are both recorded as `opens`, which is the name
  // the table uses for them.
  host = Object.assign(new NoHost(), {
    isMobile: true,
    open,
    openApp: open,
    post: (_to: string, told: unknown) => hear('message', told),
  });
  host.address = new URL(page.address, origin);
  // Has to come before the check for `AppActivity`, since it is what fills the globals.
  playHost(host.globals, page, hear);
  const shell = host.globals.AppActivity as Record<string, (...args: unknown[]) => string> | undefined;
  // Only pages that offer `AppActivity` count as running inside an app. A method the page doesn't
  // have gives null instead of throwing.
  if (shell) host.native = { call: (method, ...args) => shell[method]?.(...args) ?? null };
  host.globals.MySdk = SDKManager;
  useHost(host);
  takeChannel();
  // The previous visit's adapter is dropped, so that `initSDK` starts from this visit's host and
  // platform code.
  current.sdk = null;
  SDKManager.initSDK();
  return page;
}

/** For each platform code: the prefix of its accounts, how the channel is told about its player, and how it gets an order. */
const table: Record<number, [prefix: string, report: string, payment: string]> = {
  1000: ['bywdacc_', 'dateReport', 'pay'],
  10001: ['', '', 'createOrder'],
  10002: ['', 'reportData', 'pay'],
  10003: ['', 'postGameInfo', 'chooseSDWPay'],
  10004: ['', 'role', 'pay'],
  10013: ['hwquick_', 'savePlayerInfoWithReal', 'pay'],
  10019: ['yf_10019_', 'reportEnterGame', 'opens'],
  10023: ['', '/channels/server/api/web/create_role', 'opens'],
  10024: ['xkw_10024_', '/home/pay10024/dataNotify', 'message'],
  10025: ['jdjc_10025_', '', 'JDCYPay'],
  10027: ['st759_', 'message', 'message'],
  10028: ['tyy_10025_', 'gradeReport', 'pay'],
  10031: ['xm_10031_', '', 'pay'],
  10033: ['yt_10033_', 'reportLevelUp', 'pay'],
  10039: ['ly_10039_', 'uploadGameRole', 'pay'],
  10040: ['7k_10040_', 'RoleInfo', 'Pay'],
  10041: ['yy_10041_', '', 'opens'],
  10045: ['ymxk_10045_', '/channels/server/GameUnionOperationPlatform/GameRoles/UploadRoleInfo', 'GsOpenPay'],
  10046: ['yx360_10046_', '/home/Pay10046/report', 'emit'],
  10047: ['7717_10047_', '/channels/server/game/report/userinfo', 'opens'],
  10049: ['xxgame_10049_', 'role', 'pay'],
  10052: ['yiniu_10052_', 'jointCreateRole', 'h5paySdk'],
  10057: ['kwy_10057_', 'jointCreateRole', 'h5paySdk'],
  10058: ['yhsg_10058_', 'reportLevelUp', 'pay'],
  10059: ['nalan_10059_', 'role', 'pay'],
  10060: ['quick10060_', 'uploadGameRoleInfo', 'pay'],
  10061: ['tianji_', 'upRole', 'sendNew'],
  10062: ['jiaozi_', '/home/pay10062/dataNotify', 'message'],
  10063: ['zmhy_10063_', 'role', 'pay'],
  10064: ['hm_10064_', 'reportRoleStatus', 'pay'],
  10073: ['jjw_10073_', '/channels/server/returns/userinfo/account.ashx', 'opens'],
  10074: ['game8u_10074_', 'game8u_reportrole', 'game8u_pay'],
  10076: ['iqiyi_10076_', 'message', 'message'],
  10077: ['iqiyi_10076_', 'message', 'message'],
  10079: ['xchd_10079_', '', 'payV3'],
  10080: ['gh_10080', 'message', 'message'],
  20001: ['', 'uploadGameRoleInfo', 'pay'],
  20002: ['', 'reportRoleInfo', 'loadPayBox'],
  20003: ['bb_20003_', 'uploadGameRoleInfo', 'pay'],
  20005: ['', 'postGameInfo', 'chooseSDWPay'],
  20008: ['kqvdfql_20008_', 'uploadGameRoleInfo', 'createOrder'],
  20009: ['yhsg_20009_', 'reportLevelUp', 'pay'],
  800001: ['', '', 'googlePay'],
  800003: ['', '', 'pay'],
  800004: ['', '', 'opens'],
};
/** Players log in with the game's own accounts. */
const withoutLogin = 10023;

test.each(codes)('on the channel %i, the player can log in, is reported, and can order and pay', async (code) => {
  // A code without a row fails the test: its prefix becomes the text "undefined" and no payment
  // ever matches. New codes therefore need an entry in the table.
  const [prefix, report, payment] = table[code] ?? [];
  const { user } = await visit(code);
  if (code === withoutLogin) SocketMgrSender.doConnect();
  else SDKManager.doLogin(0);
  await vi.waitUntil(() => SocketMananger.loggedIn, patience);
  // The saved account is the prefix and the page's user without a separator; on 10063, a user u1
  // would be saved as zmhy_10063_u1.
  if (code !== withoutLogin) expect(LS.get(G.cur_login_account)).toBe(`${prefix}${user}`);
  // An empty report name means that the channel isn't checked for one.
  if (report) await vi.waitUntil(() => heard.some(([what]) => what === report), patience);

  // Goods that are sold in the game use the common path. Most channels can also place orders themselves.
  if (code in shells) SDKManager.paySpotItem(goods);
  else SDKManager.SDK?.pay(goods);
  // Records with another name or without an order become empty lists and vanish, so the first
  // element is the first order found. Until there is one, it is undefined and the wait goes on.
  const order = await vi.waitUntil(() => heard.flatMap(([what, told]) => (what === payment && orderIn(told)) || [])[0], patience);
  // Starts listening before the payment is posted, because the game's message may arrive before
  // the response to the request.
  const paid = new Promise((done) => observe({}, 'ChargeInLobbery', done));
  await realFetch(`${origin}/pay`, { method: 'POST', body: new URLSearchParams({ order, result: 'pay' }) });
  expect(await paid).toMatchObject({ Type: 8 });
});

const [refused, refusedBriefly, unknown] = ['签名校验失败', '验签失败', '获取玩家信息失败，请重新登录'];

// An empty text stands for a channel that refuses silently. The others must show exactly one
// message, and none may connect.
test.each([
  [10003, ''],
  [10024, ''],
  [10027, refusedBriefly],
  [10033, ''],
  [10039, ''],
  [10041, refused],
  [10045, refused],
  [10046, refused],
  [10047, refused],
  [10049, refused],
  [10057, refused],
  [10058, unknown],
  [10061, ''],
  [10064, ''],
  [10074, refused],
  [10076, refused],
  [10077, refused],
  [10079, refused],
  [10080, refusedBriefly],
])('the channel %i refuses links with a wrong signature, and says %j', async (code, word) => {
  await visit(code, '&wrong=1');
  SDKManager.doLogin(0);
  // Some channels ask a server first.
  await new Promise((go) => setTimeout(go, 30));
  expect([connect.mock.calls.length, said.mock.calls.flat()]).toEqual([0, word ? [word] : []]);
});

test.each([10028, 10040, 10041, 10045, 10046, 10047, 10057, 10059, 10064, 10074, 10076, 10079, 800001, 800003, 800004])(
  'the channel %i gets no payment for an order that was refused',
  async (code) => {
    await visit(code);
    // Opening the page may already have told the channel something, which doesn't count here.
    heard = [];
    // The second refusal has empty lists where an order would be, so their mere presence mustn't
    // be taken for an order.
    for (const refusal of ['{"status":0,"msg":"sold out"}', '{"status":0,"data":[],"info":[]}']) {
      SDKManager.SDK?.createOrder(refusal);
      SDKManager.SDK?.onAlipayBack(refusal);
    }
    expect(heard).toEqual([]);
  },
);

test.each([1, '1', 0])('if the channel answers %j when it is asked for the real name, only a 1 counts as verified', async (result) => {
  await visit(10003);
  // Replaces one method of the page's object with one that answers at once, so the result can be
  // read directly after `showAuth`.
  Object.assign(host.globals.sdw as object, { chooseSDWIdentify: (done: (answer: object) => void) => done({ result, age: 30 }) });
  // Starts from false, so that a value left by an earlier case can't pass for a verification.
  UserData.setIsAuth(false);
  SDKManager.showAuth();
  expect(UserData.getIsAuth()).toBe(Number(result) === 1);
});

test('an app can name its player by a number', async () => {
  await visit(800001);
  // Skips a single connection, because only the saved account matters here; it must be the text
  // 42, not the number.
  connect.mockImplementationOnce(() => {});
  (SDKManager.SDK as ShellSDK).onLoginResp(42);
  expect([LS.get(G.cur_login_account), connect.mock.calls.length]).toEqual(['42', 1]);
});

test('if the channel names the same player again, the game just goes on', async () => {
  const { user } = await visit(10060);
  SDKManager.doLogin(0);
  await vi.waitUntil(() => SocketMananger.loggedIn, patience);
  const sdk = SDKManager.SDK as ChannelSDK;
  // The login scene is only shown once for the whole suite, so the fishing scene left by the loop
  // has to be replaced for later tests.
  onTestFinished(() => void stage.show('ViewLogin', new Node()));
  // On the login scene the open connection makes `enterAs` return early; on the fishing scene,
  // being in the game does.
  for (const scene of ['ViewLogin', 'ViewFishing']) {
    stage.show(scene, new Node());
    // Values that aren't a usable name must neither start a login nor overwrite `UniqueID`.
    for (const name of [user, {}, null, true, Number.NaN]) sdk.enter(name);
  }
  expect([connect.mock.calls.length, SocketMananger.loggedIn, sdk.UniqueID]).toEqual([1, true, user]);
});
