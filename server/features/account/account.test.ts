/*
 * Takes accounts through their whole life on a test server: signing up, logging in, changing name,
 * password and phone, and being deleted. Game messages travel over one visitor's connection, while
 * text message codes, password resets and the withdrawal of a deletion use web requests. `begin`
 * gives each test its own server and a clock that moves only on demand, so limits of minutes or
 * days are reached without waiting. The steps of a test depend on their order, because logins,
 * codes and wrong guesses change what the next step meets.
 */
import { expect, it } from 'vitest';
import { CodePurpose } from '#proto/CodePurpose';
import { ErrorCodeType as Code } from '#proto/ErrorCodeType';
import { LoginWay } from '#proto/LoginWay';
import type { RequestOf } from '#proto/messages';
import { call, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/**
 * `phone` belongs to the account that `signUp` creates; `other` is a number that nobody has bound
 * yet.
 */
const [phone, other] = ['13800000001', '13900000002'];
const Name = '王小明';
/**
 * The last place of such a number may be an X, for a check digit of ten, so it has to be handled
 * as text.
 */
const IDCard = '11010519491231002X';

/**
 * Starts a server whose clock stands at local midnight on 5 January 2026 until `pass` moves it.
 * The director is turned on because the tests get codes and diamonds through it.
 */
async function begin() {
  let now = new Date(2026, 0, 5).getTime();
  const server = await startTestServer({ director: true, now: () => now });
  const visitor = await Visitor.connect(server.port);
  // Returns only the parsed body. The `status` that tests compare is a field in it, not the HTTP
  // status.
  const post = async (path: string, fields: object) => {
    const headers = { 'Content-Type': 'application/json' };
    return JSON.parse(String((await call(server.port, path, { method: 'POST', headers, body: JSON.stringify(fields) })).body));
  };
  return {
    ...server,
    visitor,
    post,
    get: async (path: string, headers = {}) => JSON.parse(String((await call(server.port, path, { headers })).body)),
    // Takes fractions too: 1 / 24 moves the clock by 3,600,000 ms, which is an hour.
    pass: (days: number) => (now += days * 86_400_000),
    code: async (to: string, purpose: CodePurpose) =>
      JSON.parse((await direct(server.port, 'code', { phone: to, purpose })).reply).code as string,
    /** Returns the id of the player who is logged in then, or the reason why the server refuses. */
    async logIn(request: RequestOf<'LoginFastReq'>) {
      // Answers to earlier logins must go first, or the loop below would take an old one for the
      // reply to this request.
      visitor.heard = [];
      // The request is spread last, so a test can pass another `MachineID` to log in from a second
      // device.
      visitor.send('LoginFastReq', { MachineID: 'phone', ...request });
      // Either of two messages can be the answer, so this looks for both every 5 ms. The loop has
      // no limit of its own: if no answer comes, the test runs into its timeout.
      for (;;) {
        const [answer] = [...visitor.heardOf('LoginFastReq'), ...visitor.heardOf('OperateError')];
        if (answer) return 'ErrorCode' in answer ? answer.ErrorCode : (answer as { UserID?: number }).UserID;
        await new Promise((go) => setTimeout(go, 5));
      }
    },
  };
}
type World = Awaited<ReturnType<typeof begin>>;

/**
 * Creates the account `coral` with the password `secret` and leaves its player logged in. Checking
 * the id here lets the tests rely on 10000001.
 */
async function signUp({ logIn, code }: World): Promise<void> {
  const Code = await code(phone, CodePurpose.signUp);
  expect(await logIn({ UniqueID: 'coral', LoginPass: 'secret', AccountType: LoginWay.signUp, Phone: phone, Code })).toBe(10000001);
}

it('finds an account by its name or phone number, and opens it only for the right password or code', async () => {
  const world = await begin();
  const { logIn, code } = world;
  const sign = { UniqueID: 'coral', LoginPass: 'secret', AccountType: LoginWay.signUp, Phone: phone };
  // Codes have four characters, as the log shows below, so five digits can't be right by chance.
  // The refusal must leave nothing behind: `signUp` then takes the same name and the first id.
  expect(await logIn({ ...sign, Code: '12345' })).toBe(Code.Register_BindPhone_CodeIncorrect);
  await signUp(world);
  // The order matters. The password `0` works only after a login with the real one on the same
  // machine, and fails on the tablet. Both login codes are fetched while the list is built, so
  // each wrong 12345 meets a code that is still open and mustn't use it up. The right code for an
  // unknown number creates a second account, 10000002.
  const logins: [RequestOf<'LoginFastReq'>, unknown][] = [
    [sign, Code.AccountUsed],
    [{ ...sign, UniqueID: 'pearl' }, Code.Register_BindPhone_PhoneBind],
    [{ UniqueID: 'coral', LoginPass: 'wrong', AccountType: LoginWay.account }, Code.Passwd_Incorrect],
    [{ UniqueID: 'coral', LoginPass: 'secret', AccountType: LoginWay.account }, 10000001],
    [{ UniqueID: 'coral', LoginPass: '0', AccountType: LoginWay.account }, 10000001],
    [{ UniqueID: 'coral', LoginPass: '0', AccountType: LoginWay.account, MachineID: 'tablet' }, Code.Passwd_Incorrect],
    [{ UniqueID: 'pearl', LoginPass: '0', AccountType: LoginWay.account }, Code.NotRegister],
    [{ UniqueID: phone, LoginPass: 'secret', AccountType: LoginWay.phoneAndPassword, MachineID: 'tablet' }, 10000001],
    [{ UniqueID: phone, LoginPass: '12345', AccountType: LoginWay.phoneAndCode }, Code.Register_BindPhone_CodeIncorrect],
    [{ UniqueID: phone, LoginPass: await code(phone, CodePurpose.login), AccountType: LoginWay.phoneAndCode }, 10000001],
    [{ UniqueID: other, LoginPass: '12345', AccountType: LoginWay.phoneAndCode }, Code.Register_BindPhone_CodeIncorrect],
    [{ UniqueID: other, LoginPass: await code(other, CodePurpose.login), AccountType: LoginWay.phoneAndCode }, 10000002],
    // The account's name can't be used to log in without the phone.
    [{ UniqueID: other, LoginPass: '', AccountType: LoginWay.account, MachineID: 'tablet' }, Code.Passwd_Incorrect],
  ];
  // Comparing the request along with the answer makes a failure show which login it was.
  for (const [request, answer] of logins) expect([request, await logIn(request)]).toEqual([request, answer]);
});

it('writes codes into its log, and accepts each only once and for a limited time', async () => {
  const { get, post, lines, ...world } = await begin();
  await signUp({ get, post, lines, ...world });
  const ask = async (to: string, type: CodePurpose) => (await get(`/home/aliyunsms/sendSms?phone=${to}&type=${type}`)).status;
  // Refused in turn: a reset for a number without an account, a new binding for a number that has
  // one, and something that isn't a phone number.
  expect([await ask(other, CodePurpose.resetPassword), await ask(phone, CodePurpose.newPhone), await ask('12', 1)]).toEqual([0, 0, 0]);
  const reset = async (code?: string) => (await post('/api/account/resetPwd', { pwd: 'new', phone, code })).status;
  // The code is read from the end of the newest log line, so nothing else may be logged between
  // the request and this.
  const sent = async () => {
    expect(await ask(phone, CodePurpose.resetPassword)).toBe(1);
    return lines.at(-1)?.slice(-4);
  };
  const code = await sent();
  // A wrong guess leaves the code open, the right one uses it up, and so the same code fails the
  // second time.
  expect([await reset(''), await reset(code), await reset(code)]).toEqual([0, 1, 0]);
  // Players who are online are logged out, because they may have used the old password.
  expect(await world.visitor.next('OperateError')).toEqual({ ErrorCode: Code.OtherMachineLogin });
  // The first hour keeps the new request clear of the pause that is required between codes. The
  // second hour outlasts the code itself.
  world.pass(1 / 24);
  const late = await sent();
  world.pass(1 / 24);
  expect(await reset(late)).toBe(0);
  // The reset also ends the shortcut for the known machine: `0` no longer stands for the password
  // there.
  expect(await world.logIn({ UniqueID: 'coral', LoginPass: '0', AccountType: 1 })).toBe(Code.Passwd_Incorrect);
  expect(await world.logIn({ UniqueID: 'coral', LoginPass: 'new', AccountType: 1 })).toBe(10000001);
});

it('accepts five guesses for each code, and twenty wrong ones a week from one address', async () => {
  const { get, post, lines, ...world } = await begin();
  await signUp({ get, post, lines, ...world });
  const ask = async (headers?: object) =>
    (await get(`/home/aliyunsms/sendSms?phone=${phone}&type=${CodePurpose.resetPassword}`, headers)).status;
  // The default is worked out at each call, so `reset()` tries the code that was logged last.
  const reset = async (code = lines.at(-1)?.slice(-4)) => (await post('/api/account/resetPwd', { pwd: 'new', phone, code })).status;
  const minute = 1 / 1440;
  expect([await ask(), await ask()]).toEqual([1, 0]);
  // Five wrong guesses close a code, so even the right one fails as the sixth. After three codes,
  // with 15 wrong guesses, a new one is still sent a minute later. The fourth code brings them to
  // 20, and then waiting a minute no longer helps.
  for (let codes = 1; codes <= 4; codes++) {
    for (let i = 0; i < 5; i++) expect(await reset('x')).toBe(0);
    expect(await reset()).toBe(0);
    world.pass(minute);
    expect(await ask()).toBe(codes < 4 ? 1 : 0);
  }
  // Another caller behind the same proxy isn't the one who has guessed.
  expect(await ask({ 'X-Forwarded-For': '10.0.0.9' })).toBe(1);
  world.pass(7);
  // The elements run in order, so the reset reads the code that the request just before it has
  // logged.
  expect([await ask(), await reset()]).toEqual([1, 1]);
});

it('binds a new phone number only for players who have both phones', async () => {
  const { get, post, code, ...world } = await begin();
  await signUp({ get, post, code, ...world });
  const oldcode = await code(phone, CodePurpose.currentPhone);
  // This step only checks the old phone's code and doesn't use it up: the final form sends the
  // same one again.
  expect((await get(`/api/account/changephone?oldphone=${phone}&code=${oldcode}`)).status).toBe(1);
  const form = { oldphone: phone, newphone: other, code: await code(other, CodePurpose.newPhone), pwd: 'new' };
  // Without the old phone's code the form is refused, and the new phone's code has to survive
  // that, because the next line needs it.
  expect((await post('/api/account/changephone', form)).status).toBe(0);
  expect((await post('/api/account/changephone', { ...form, oldcode })).status).toBe(1);
  // The id is still the same, so the account itself has moved to the new number, together with the
  // new password.
  expect(await world.logIn({ UniqueID: other, LoginPass: 'new', AccountType: LoginWay.phoneAndPassword })).toBe(10000001);
});

it('deletes an account only for its verified owner, who can take that back for a week', async () => {
  const { visitor, post, code, ...world } = await begin();
  await signUp({ visitor, post, code, ...world });
  const proof = { Account: 'coral', Name, IDCard, Phone: phone, SpreaderType: 1 };
  const apply = async (form: object) => {
    visitor.send('LogoffAccountReq', form);
    return (await visitor.next('LogoffAccountReq')).ResCode;
  };
  const verify = async (RealName: string) => {
    visitor.send('BindAuth', { RealName, IDCard });
    return visitor.next('BindAuth');
  };
  // The form is complete but for a code, yet it fails with 1 because the player's identity hasn't
  // been verified.
  expect(await apply(proof)).toBe(1);
  expect((await verify('Anna')).ResCode).toBe(3);
  expect((await verify(Name)).Award?.Info).toHaveLength(4);
  // A second verification is refused, so the four rewards can't be collected twice.
  expect((await verify(Name)).ResCode).toBe(5);

  const Code1 = await code(phone, CodePurpose.deletion);
  const wrong = [{ Phone: other }, { Phone: undefined, SpreaderType: 2 }, { IDCard: 'x' }, {}];
  // Each form differs from the proof in one way: another phone, no phone with the other
  // `SpreaderType`, a wrong ID number, and lastly just the missing code. In this loop `code` is
  // the expected result and hides the function of that name.
  for (const [i, code] of [4, 4, 6, 5].entries()) expect(await apply({ ...proof, ...wrong[i] })).toBe(code);
  expect(await apply({ ...proof, Code: Code1 })).toBe(0);
  const back = { UniqueID: 'coral', LoginPass: 'secret', AccountType: LoginWay.account };
  expect(await world.logIn(back)).toBe(Code.BlackList_20);
  // 5 January plus the seven days of `TIME_TO_THINK`. Dates count in milliseconds and the message
  // in seconds, hence the division.
  expect((await visitor.next('LoginLogoffFinishTimeResp')).FinishTime).toBe(new Date(2026, 0, 12).getTime() / 1000);
  // The application has used up `Code1`, so taking it back needs a fresh code.
  expect(await post('/revoke', { ...proof, Code: Code1 })).toEqual({ errcode: 2 });
  expect(await post('/revoke', { ...proof, Code: await code(phone, CodePurpose.deletion) })).toEqual({ errcode: 0 });
  expect(await world.logIn(back)).toBe(10000001);

  expect(await apply({ ...proof, Code: await code(phone, CodePurpose.deletion) })).toBe(0);
  // Eight days are one more than the time to think, so the deletion is due.
  world.pass(8);
  // The phone number can be used again, even though nobody has tried to open the old account.
  const again = { UniqueID: 'pearl', LoginPass: 'secret', AccountType: LoginWay.signUp, Phone: phone };
  // The new account gets the next id: that of the deleted one isn't given out again.
  expect(await world.logIn({ ...again, Code: await code(phone, CodePurpose.signUp) })).toBe(10000002);
  expect(await world.logIn(back)).toBe(Code.NotRegister);
});

it('gives a player a new name, head picture and password', async () => {
  const world = await begin();
  const { visitor, port } = world;
  await signUp(world);
  // Enough for one paid name but not for two: 60 - 50 leaves 10.
  await direct(port, 'account', { who: 'coral', profile: { Diamond: 60 } });
  const refusal = async () => (await visitor.next('OperateError')).ErrorCode;
  const rename = (NickName: string) => visitor.send('ModifyNickName', { NickName });
  // No account here has the id 10000099, yet the name made from it counts as taken, with a capital
  // or without.
  for (const [name, code] of [
    ['a b', Code.NickName_Illegal],
    ['templeHelp', Code.NickName_Illegal],
    ['admin', Code.NickName_Spechars],
    ['System', Code.NickName_Spechars],
    ['Player10000099', Code.NickName_Exist],
    ['player10000099', Code.NickName_Exist],
  ] as const) {
    rename(name);
    expect(await refusal()).toBe(code);
  }
  // The refusals above haven't used up the free first change, so this one costs 0.
  rename('Coral');
  expect((await visitor.next('ModifyNickName')).Info?.Counts).toBe(0);
  // A player's own current name counts as taken too, which keeps anyone from paying for no change.
  rename('Coral');
  expect(await refusal()).toBe(Code.NickName_Exist);
  rename('Pearl');
  expect((await visitor.next('ModifyNickName')).Info?.Counts).toBe(50);
  rename('Shell');
  expect(await refusal()).toBe(Code.Prop_Not_Enough);

  // This picture needs an item that the player lacks, while 7 can be chosen without one.
  visitor.send('ModifyUserInfo', { FaceID: 10901 });
  expect(await refusal()).toBe(Code.Prop_No_Prop);
  visitor.send('ModifyUserInfo', { FaceID: 7 });
  await visitor.next('ModifyUserInfo');

  visitor.send('changePassword', { OldPasswd: 'wrong', NewPasswd: 'new' });
  expect(await refusal()).toBe(Code.Passwd_Incorrect);
  visitor.send('changePassword', { OldPasswd: 'secret', NewPasswd: 'new' });
  await visitor.next('changePassword');
  expect(await world.logIn({ UniqueID: 'coral', LoginPass: 'new', AccountType: 1 })).toBe(10000001);
});

it('rewards guests once for binding a phone, which lets them log in on other devices and can’t be bound again', async () => {
  const { logIn, code, visitor } = await begin();
  // A login with nothing but a device's name creates a guest account.
  expect(await logIn({ UniqueID: 'device' })).toBe(10000001);
  const bind = (Phone: string, digits: string) => visitor.send('BindPhoneReq', { Phone, Code: digits });
  bind(phone, '12345');
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: Code.BindPhone_CodeIncorrect });
  bind(phone, await code(phone, CodePurpose.newPhone));
  expect(await visitor.next('BindPhoneReq')).toEqual({ Award: { Info: [{ ID: 0, Counts: 100_000 }] } });
  // The code is valid, so the refusal can only come from the phone that is bound already.
  bind(other, await code(other, CodePurpose.newPhone));
  expect(await visitor.next('OperateError')).toEqual({ ErrorCode: Code.BindPhone_Binded });
  // Logging in from the tablet by phone and code reaches the guest's own account, without the
  // device name it began with.
  const LoginPass = await code(phone, CodePurpose.login);
  expect(await logIn({ UniqueID: phone, LoginPass, AccountType: LoginWay.phoneAndCode, MachineID: 'tablet' })).toBe(10000001);
});
