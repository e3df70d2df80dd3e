/*
 * Opens the account windows from their prefabs and uses them as a player does: `open` shows one,
 * `type` fills its boxes, and `press` calls a button's method and returns the message. Time, game
 * server, web requests and the start of a login are under the tests' control. What the windows
 * send ends up in `logins`, `asked` and `server.take()`, where the tests compare it. The hooks
 * reset this shared state around each test.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { SavedAccounts } from '#data/SavedAccounts';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import { Component } from '#engine/Component';
import { EditBox } from '#engine/controls/EditBox';
import { Toggle } from '#engine/controls/Toggle';
import { credentials } from '#engine/host/credentials';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { LoginWay } from '#proto/LoginWay';
import newLogin from '../../../resources/Win1/newLogin';
import registerLogin from '../../../resources/Win1/registerLogin';
import Win1BindTel from '../../../resources/Win1/Win1BindTel';
import Win1CutPhone from '../../../resources/Win1/Win1CutPhone';
import Win1RealName from '../../../resources/Win1/Win1RealName';
import Win1ResetPassword from '../../../resources/Win1/Win1ResetPassword';
import Win1zhanghao from '../../../resources/Win1/Win1zhanghao';
import Win2ChangeHeadPrefab from '../../../resources/Win2/Win2ChangeHead';
import Win2ChangeName from '../../../resources/Win2/Win2ChangeName';
import Win2ChangePass from '../../../resources/Win2/Win2ChangePass';
import Win2DeleteAccount from '../../../resources/Win2/Win2DeleteAccount';
import type { Win2ChangeHead } from '../profile/Win2ChangeHead';
import { AccountRow } from './AccountRow';

const phone = '13800001234';
const other = '13900001234';
const name = '王小明';
/**
 * The capital X matters: the test for the real name turns it into a small one and expects a
 * refusal.
 */
const id = '11010519491231002X';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
/** The logins that were started: the account, the way, and the password or code. */
const logins: unknown[] = [];
/** The requests to the web backend, and its answer. Without an answer the request fails. */
const asked: string[] = [];
/**
 * The mocked `fetch` reads this at each request, so a test can change the answer between two
 * presses.
 */
let answer: object | null;

beforeAll(() =>
  loadWindows({
    'Win1/newLogin': newLogin,
    'Win1/registerLogin': registerLogin,
    'Win1/Win1BindTel': Win1BindTel,
    'Win1/Win1CutPhone': Win1CutPhone,
    'Win1/Win1RealName': Win1RealName,
    'Win1/Win1ResetPassword': Win1ResetPassword,
    'Win1/Win1zhanghao': Win1zhanghao,
    'Win2/Win2ChangeHead': Win2ChangeHeadPrefab,
    'Win2/Win2ChangeName': Win2ChangeName,
    'Win2/Win2ChangePass': Win2ChangePass,
    'Win2/Win2DeleteAccount': Win2DeleteAccount,
  }),
);
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
  server = playServer();
  answer = { status: 1, msg: 'done' };
  // Emptied in place, because the mocks below keep pushing to these same arrays.
  logins.length = asked.length = 0;
  LS.remove(G.max_register_account);
  // Records what a login would use at the moment it starts. Empty credentials are dropped, so a
  // login without a secret is just a name and a way.
  vi.spyOn(SocketMgrSender, 'doConnect').mockImplementation(() => {
    const proof = [G.cur_login_pwd, G.phone, G.phoneCode].map((key) => credentials.get(key));
    logins.push([LS.get(G.cur_login_account), Number(LS.get(G.cur_login_type)), ...proof.filter(Boolean)]);
  });
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    // Keeps path, query and body but not the host. `trim` removes the space that is left at the
    // end when there is no body.
    asked.push(`${new URL(url).pathname}${new URL(url).search} ${init?.body ?? ''}`.trim());
    return answer ? new Response(JSON.stringify(answer)) : Promise.reject(new Error('no net'));
  });
});
afterEach(() => {
  // Gives whatever is still timed five seconds to finish while its scene exists, so that it does
  // not reach into the next test.
  clock.play(5);
  stage.scene?.destroy();
  // The deletion tests set this. Without the reset their form would remain in force for later
  // tests.
  UserConfigData.SpreaderConfig = null;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const inside = (window: Node | null) => window?.getComponentsInChildren(Component) ?? [];

/** Fills the visible text boxes from top to bottom. */
function type(window: Node | null, ...texts: string[]): void {
  // Boxes in hidden parts are skipped. In Win1CutPhone that leaves two boxes in the first step and
  // four in the second.
  const boxes = (window?.getComponentsInChildren(EditBox) ?? []).filter(({ node }) => node.awake);
  // The number of texts must match exactly, so a box that is shown or hidden by mistake fails the
  // test here.
  expect(boxes).toHaveLength(texts.length);
  for (const [i, box] of boxes.entries()) box.string = texts[i] ?? '';
}

/** Calls a method of the window's script, as a button does, and returns the message that is shown then. */
async function press(window: Node | null, method: string, ...args: unknown[]): Promise<string | undefined> {
  // Takes the first component that has the method. If several have it, the caller must pass a node
  // further down.
  const script = inside(window).find((one) => method in one) as unknown as Record<string, (...args: unknown[]) => unknown>;
  // The handler is not awaited, because it may be waiting for an answer that the test pushes
  // later. A rejection is swallowed here, or it would be reported as unhandled. The null takes the
  // place of the first argument, so `args` start at the second.
  Promise.resolve(script[method]?.(null, ...args)).catch(() => {});
  // Several rounds let a handler get through requests that follow one another. Together they take
  // 0.4 seconds, which is more than the 60 milliseconds that the real-name window demands between
  // two attempts.
  for (let i = 0; i < 4; i++) {
    await arrival();
    clock.play(0.1);
  }
  const said = textsOf(stage.scene?.getChildByName('Toast') ?? null)[0];
  // Removed so that the next press cannot return this message again.
  stage.scene?.getChildByName('Toast')?.destroy();
  return said;
}

function open(window: string): Node {
  if (window.startsWith('Win2')) Mgr.showWin2(window);
  else Mgr.showWin1(window);
  clock.play(0.5);
  // A window of the second layer is found as the last child of the canvas, so it has to be the one
  // opened most recently.
  return (window.startsWith('Win2') ? stage.scene?.find('Canvas')?.children.at(-1) : Mgr.getWin1()) as Node;
}

const { account, phoneAndCode, phoneAndPassword } = LoginWay;
// Each row holds the way, the name or number, the secret and the expected message. Where the
// message is undefined, the login must start.
test.each<[LoginWay, string, string, string | undefined]>([
  [account, '', 'x', 'UniqueID不能为空，请重新输入'],
  [account, 'coral', '', undefined],
  [account, 'coral', 'a&b', undefined],
  [phoneAndPassword, '', 'x', '手机号码不能为空，请重新输入'],
  [phoneAndPassword, '12800001234', 'x', '手机号码有误，请重填'],
  [phoneAndPassword, phone, '', '密码不能为空，请重新输入'],
  [phoneAndPassword, phone, 'x', undefined],
  [phoneAndCode, phone, '', '请输入验证码'],
  [phoneAndCode, phone, '123', '验证码有误，请重填'],
  [phoneAndCode, phone, '0123', undefined],
])('a login by way %i as %j with %j says %s', async (way, who, secret, fault) => {
  const window = open('newLogin');
  // These texts are there to be cleared: changing the way of logging in has to empty both boxes,
  // which the next expectation checks.
  type(window, 'old', 'old');
  await press(window, 'checkLogintype', way);
  const shown = window.getComponentsInChildren(EditBox).map(({ string }) => string);
  expect(shown.join('')).toBe('');
  type(window, who, secret);
  expect(await press(window, 'onLoginclick')).toBe(fault);
  // An empty secret is left out here, just as the mock leaves out empty credentials.
  expect(logins).toEqual(fault ? [] : [[who, way, ...(secret ? [secret] : [])]]);
  // The account is saved only when the server has accepted the login.
  expect(SavedAccounts.getRegisterAccount()).toEqual([]);
  if (fault) return;
  SavedAccounts.keepCurrent();
  expect(SavedAccounts.getRegisterAccount()).toEqual([{ userName: who, acType: way }]);
});

// The number after the texts is the platform. The same texts without a phone pass on platform 0
// and are refused on 10003, and a number that was typed is checked on platform 0, too.
test.each<[string[], number, string | undefined]>([
  [['a b', 'x', 'x', '', ''], 0, '账户只能由数字、汉字、字母组成'],
  [['coral', 'x', 'y', '', ''], 0, '密码为空或两次密码不一致'],
  [['coral', 'x', 'x', '', ''], 0, undefined],
  [['coral', 'x', 'x', '', ''], 10003, '请输入手机号'],
  [['coral', 'x', 'x', '1380000123', '0123'], 0, '请输入正确的手机号'],
  [['coral', 'x', 'x', phone, '012'], 0, '请输入正确的验证码'],
  [['coral', 'x', 'x', phone, '0123'], 10003, undefined],
])('a sign-up with %j on platform %i says %s', async (texts, plat, fault) => {
  AppConfig.release.APP_PLAT = plat;
  const window = open('registerLogin');
  type(window, ...texts);
  expect(await press(window, 'onSignClick')).toBe(fault);
  // The gap skips the repeated password. Phone and code are expected in the login only if they
  // were typed.
  const [who, password, , ...more] = texts;
  expect(logins).toEqual(fault ? [] : [[who, LoginWay.signUp, password, ...more.filter(Boolean)]]);
});

test('a saved account logs in without a password, even if one was typed before', () => {
  credentials.set(G.cur_login_pwd, 'left over');
  // Type 0 stands for no known way, so `WinAccount` falls back to `LoginWay.account`, which the
  // expectation shows.
  SavedAccounts.saveRegisterAccount('pearl', 0);
  open('Win1zhanghao').getComponentsInChildren(AccountRow)[0]?.act(null, 'tap');
  expect(logins).toEqual([['pearl', LoginWay.account]]);
});

test('a code can be requested once a minute, or at once if the last request failed', async () => {
  const window = open('Win1ResetPassword');
  type(window, 'new', 'new', '', '');
  expect(await press(window, 'onSend')).toBe('请输入手机号');
  type(window, 'new', 'new', phone, '');
  // Makes `fetch` reject, as it does without a network.
  answer = null;
  expect(await press(window, 'onSend')).toBe('server_35');
  clock.play(0.5);
  // This text on the button means that a code can be requested again. It has to return after a
  // failed request and after a refusal with status 0.
  expect(textsOf(window)).toContain('获取验证码');
  answer = { status: 0, msg: 'not now' };
  expect(await press(window, 'onSend')).toBe('not now');
  clock.play(0.5);
  expect(textsOf(window)).toContain('获取验证码');
  answer = { status: 1, msg: 'sent' };
  expect(await press(window, 'onSend')).toBe('sent');
  // Only the request that succeeded starts the wait of 60 seconds.
  expect(textsOf(window)).not.toContain('获取验证码');
  clock.play(60);
  expect(textsOf(window)).toContain('获取验证码');
  // Four presses but three requests: the first press had no number and sent nothing.
  expect(asked).toEqual(Array(3).fill(`/home/aliyunsms/sendSms?phone=${phone}&type=4`));
});

test('a new password is sent in a form, and the window stays open', async () => {
  const window = open('Win1ResetPassword');
  type(window, 'a&b', 'a&b', phone, '0123');
  // An answer without a status still has its message shown.
  answer = { msg: 'no status' };
  expect(await press(window, 'onOKBtnClicked')).toBe('no status');
  // The & in the password arrives as %26. Unescaped, it would split the password into two fields
  // of the form.
  expect([asked, window.isValid]).toEqual([[`/api/account/resetPwd pwd=a%26b&phone=${phone}&code=0123`], true]);
});

test('a phone can be bound with a code that was sent before the window was opened again', async () => {
  await loadTables();
  server.answers.BindPhoneReq = () => ({});
  const window = open('Win1BindTel');
  // `onSend` is not pressed here, so the window has to accept a code that it did not request
  // itself.
  type(window, phone, '0123');
  expect(await press(window, 'onSure')).toBe('手机号绑定成功');
  expect(server.take()).toContainEqual(['BindPhoneReq', { Phone: phone, Code: '0123' }]);
});

test('another phone is bound only with codes from both phones, and is used for the next login', async () => {
  LS.set(G.last_login_account, phone);
  SavedAccounts.saveRegisterAccount(phone, phoneAndCode);
  const window = open('Win1CutPhone');
  type(window, phone, '0123');
  // The number is typed in full but still refused, because no code has been requested for it in
  // this window.
  expect(await press(window, 'onSure')).toBe('请输入正确的手机号');
  await press(window, 'onSend');
  // The status comes as text here and as a number further down. Both '1' and 1 have to count as
  // success, and '0' as a refusal.
  answer = { status: '0', msg: 'wrong' };
  expect(await press(window, 'onSure')).toBe('wrong');
  answer = { status: '1', msg: 'right' };
  await press(window, 'onSure');
  // Four boxes are visible now, which proves that the second step has replaced the first.
  type(window, other, '4567', 'new', 'new');
  // Both code controls have `onSend`, and `press` would take the first one. So the last one is
  // looked up and its own node is passed.
  const second = inside(window).findLast((one) => 'onSend' in one);
  await press(second?.node ?? null, 'onSend');
  answer = { msg: 'a fault' };
  expect(await press(window, 'onSure')).toBe('a fault');
  // An answer without a status is no success, so the number must not have changed yet.
  expect(UserData.getPhone()).not.toBe(other);
  answer = { status: 1, msg: 'bound' };
  UserData.replace({ UserID: 1, PropInfo: [], CrabProp: [] });
  expect(await press(window, 'onSure')).toBe('手机号修改成功');
  // The old number and its code are sent again although their step is hidden by now.
  expect(asked.at(-1)).toBe(`/api/account/changephone oldphone=${phone}&oldcode=0123&newphone=${other}&code=4567&pwd=new`);
  expect([UserData.getPhone(), window.isValid]).toEqual([other, false]);
  // The name for the next login and the entry in the saved list both have to move to the new
  // number.
  expect([LS.get(G.last_login_account), SavedAccounts.getRegisterAccount()[0]?.userName]).toEqual([other, other]);
});

test('a real name is verified and rewarded once', async () => {
  server.answers.BindAuth = () => ({ ResCode: 2 });
  UserData.setScore(0);
  const window = open('Win1RealName');
  const faults = [
    ['', id, '请输入姓名'],
    [name, '', '请输入身份证号'],
    ['Anna', id, '姓名输入有误！'],
    [name, id.toLowerCase(), '您输入的身份证号码有误，请查正后重新输入！'],
    [name, id, '认证失败'],
  ] as const;
  // The first four rows are refused on the device. Only the last one reaches the server, whose
  // code 2 gives the message for a failure.
  for (const [realName, card, fault] of faults) {
    type(window, realName, card);
    expect(await press(window, 'onSure')).toBe(fault);
  }
  // This code has no message of its own, so the general one is shown. The boxes still hold the
  // valid texts from the last row.
  server.answers.BindAuth = () => ({ ResCode: 4 });
  expect(await press(window, 'onSure')).toBe('未知错误');
  server.answers.BindAuth = () => ({ Award: { Info: [{ ID: 0, Counts: 7 }] } });
  expect(await press(window, 'onSure')).toBe('认证成功');
  // The score starts at 0 and ends at 7, so the award was added exactly once despite the failed
  // attempts before it.
  expect([UserData.getIsAuth(), UserData.Score(), window.isValid]).toEqual([true, 7, false]);
});

test('a player who is verified already, because the answer to an earlier attempt was lost, can leave the window', async () => {
  UserData.setIsAuth(false);
  // Code 5 is the outcome 'again': its message is shown like a refusal, but the player counts as
  // verified and the window closes.
  server.answers.BindAuth = () => ({ ResCode: 5 });
  const window = open('Win1RealName');
  type(window, name, id);
  expect(await press(window, 'onSure')).toBe('重复认证');
  expect([UserData.getIsAuth(), window.isValid]).toEqual([true, false]);
});

test('a new name costs what the server says, and after a refusal another one can be typed', async () => {
  server.answers.NickNameInfo = () => ({ Info: { ID: 1, Counts: 50 } });
  UserData.setDiamond(49);
  const window = open('Win2ChangeName');
  type(window, '');
  expect(await press(window, 'onSure')).toBe('tip_428');
  // With 49 diamonds and a price of 50, the price is checked before the name. With 60 diamonds the
  // same text is refused because of the name itself.
  type(window, 'a b');
  expect(await press(window, 'onSure')).toBe('tip_521');
  UserData.setDiamond(60);
  expect(await press(window, 'onSure')).toBe('tip_430');
  type(window, 'Pearl');
  // No answer is set for this request, so it stays open until the error is pushed. After that the
  // window must accept another press.
  await press(window, 'onSure');
  server.push('OperateError', { ErrorCode: 200 });
  server.answers.ModifyNickName = () => ({ Info: { ID: 1, Counts: 50 } });
  expect(await press(window, 'onSure')).toBe('tip_434');
  // The price is taken once: 60 - 50 leaves 10, although the name was sent twice.
  expect([UserData.NickName(), UserData.Diamond(), window.isValid]).toEqual(['Pearl', 10, false]);
});

test('a free change of the name begins with the old one, but what the player has typed stays if the price comes again', () => {
  server.answers.NickNameInfo = () => ({});
  UserData.setUserName('Coral');
  const window = open('Win2ChangeName');
  const typed = () => window.getComponentInChildren(EditBox)?.string;
  // Read before anything is typed, to show that the box starts with the old name when the answer
  // contains no price.
  const before = typed();
  type(window, 'Neptune');
  server.push('NickNameInfo', {});
  expect([before, typed()]).toEqual(['Coral', 'Neptune']);
});

test('a new name is paid for and shown even if the window was closed before the answer', async () => {
  server.answers.NickNameInfo = () => ({ Info: { ID: 1, Counts: 50 } });
  UserData.setDiamond(60);
  const window = open('Win2ChangeName');
  type(window, 'Coral');
  // The request is still unanswered when the window closes. The pushed answer then has to change
  // the name and take 50 of the 60 diamonds without it.
  await press(window, 'onSure');
  Mgr.closeWin2();
  server.push('ModifyNickName', { Info: { ID: 1, Counts: 50 } });
  expect([UserData.NickName(), UserData.Diamond()]).toEqual(['Coral', 10]);
});

test('a new phone number and a new picture are shown even if the window was closed before the answer', async () => {
  UserData.replace({ UserID: 1, FaceID: 1, PropInfo: [], CrabProp: [] });
  const binding = open('Win1BindTel');
  type(binding, phone, '0123');
  await press(binding, 'onSure');
  Mgr.closeWin1();
  server.push('BindPhoneReq', {});
  // There are no pictures in this test.
  vi.spyOn(console, 'error').mockReturnValue();
  const heads = open('Win2ChangeHead');
  (inside(heads).find((one) => 'onChoose' in one) as Win2ChangeHead).onChoose({ face: 7, isChosen: false });
  await press(heads, 'onSure');
  Mgr.closeWin2();
  server.push('ModifyUserInfo', {});
  expect([UserData.getPhone(), UserData.FaceID()]).toEqual([phone, 7]);
});

test('the password is changed if the current one is right', async () => {
  const window = open('Win2ChangePass');
  type(window, '', 'new', 'new');
  expect(await press(window, 'onSure')).toBe('当前密码不能为空');
  type(window, 'old', 'new', 'now');
  expect(await press(window, 'onSure')).toBe('两次输入的密码不一致，请重新输入');
  type(window, 'old', 'new', 'new');
  server.answers.changePassword = () => ({});
  expect(await press(window, 'onSure')).toBe('修改成功');
  // Only one request was sent, so the two faulty inputs never left the device.
  expect(server.take()).toEqual([['changePassword', { OldPasswd: 'old', NewPasswd: 'new' }]]);
});

// 101 is below 200 and shows four boxes, 200 shows two. `type` fails if the window shows another
// number of them.
test.each([
  [101, [name, id, phone, '0123'], { Phone: phone, Code: '0123', SpreaderType: 1 }],
  [200, [name, id], { SpreaderType: 2 }],
])('with the form %i an account is deleted when the right data is entered', async (form, texts, more) => {
  UserConfigData.SpreaderConfig = { DeleteUserShow: [1, form] };
  LS.set(G.cur_login_account, 'coral');
  const window = open('Win2DeleteAccount');
  type(window, ...texts);
  // The data is right, so only the box for the terms is left to refuse it.
  expect(await press(window, 'onDeal')).toBe('您未勾选《注销账号协议》，请勾选后再试！');
  for (const box of window.getComponentsInChildren(Toggle)) box.isChecked = true;
  server.answers.LogoffAccountReq = () => ({ ResCode: 0 });
  await press(window, 'onDeal');
  // A single request in the list shows that the press without consent sent nothing. The account
  // name comes from the last login, not from a text box.
  expect(server.take()).toEqual([['LogoffAccountReq', { Account: 'coral', Name: name, IDCard: id, ...more }]]);
  expect(textsOf(stage.scene)).toContain('您的注销账号申请已提交成功！');
});
