import { CodePurpose } from '#proto/CodePurpose';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { LoginWay } from '#proto/LoginWay';
import type { Draft, RequestOf, ResponseOf } from '#proto/messages';
import type { Account } from '../../accounts/Account';
import { payLeftDebts } from '../../accounts/Debt';
import { speak } from '../../accounts/language';
import { hashPassword, isPasswordOf } from '../../accounts/password';
import { registrationDay } from '../../accounts/registrationDay';
import type { Feature } from '../../Feature';
import type { Line } from '../../Line';
import { limits } from '../../limits';
import { Refusal } from '../../Refusal';
import { tablesOf } from '../../room/Tables';
import type { World } from '../../World';
import { channelPlayer, takeVouch } from '../channels/vouched';
import { switchesOf } from '../client/switchValues';
import { deleteDue, deletion } from './deletion';
import { proves } from './smsCodes';

const LONGEST_NAME = 64;
const DEVICES_KEPT = 8;
/** How many new accounts were created on a connection. */
const opened = new WeakMap<Line, number>();
/** Clients send this if no password was typed. */
const NOTHING_TYPED = '0';

type Request = RequestOf<'LoginFastReq'>;

/** Opens the account that a client names, or creates it. */
export default {
  entered: ({ account }) => payLeftDebts(account),
  lineMessages: {
    async LoginFastReq(line, request) {
      const { account, isNew } = await open(line, request);
      // This login leads to the lobby. Players who still have a seat give it up, so that the answer includes what they still win there.
      tablesOf(line.world).leave({ account });
      line.enter(account).send('LoginFastReq', { ...recordOf(account, line.world), IsNew: isNew });
    },
    async ReconnectLoginFastReq(line, request) {
      // The client still shows the player, so a new account would be wrong here.
      if (!findKnown(line.world, request)) throw new Refusal(ErrorCodeType.BlackList);
      const { account } = await open(line, request);
      line.enter(account).send('ReconnectLoginFastReq', recordOf(account, line.world));
    },
  },
} satisfies Feature;

/**
 * Opens an account. If a password or a code was typed, it must be right. If nothing was typed, the account opens only on devices that have
 * opened it before, or for players whom their channel has just sent. Guest accounts have neither password nor phone. They open for
 * everybody who knows their name, which is a secret of the device.
 */
async function open(line: Line, request: Request): Promise<{ account: Account; isNew: boolean }> {
  const { world } = line;
  const { UniqueID: name = '', MachineID: device = '' } = request;
  if (!name || name.length > LONGEST_NAME || device.length > LONGEST_NAME) throw new Refusal(ErrorCodeType.BlackList);
  const known = findKnown(world, request);
  const account = known ? await openKnown(line, known, request) : await openNew(line, request);
  const { finish } = deletion(account);
  if (finish > 0) {
    line.send('LoginLogoffFinishTimeResp', { FinishTime: finish, SpreaderConfig: switchesOf(account) });
    throw new Refusal(ErrorCodeType.BlackList_20);
  }
  speak(account, request.Language);
  if (device) account.devices = [device, ...account.devices.filter((other) => other !== device)].slice(0, DEVICES_KEPT);
  return { account, isNew: !known };
}

/** Finds the account with that name or phone number, unless its time was over and it has just been deleted. */
function findKnown(world: World, { UniqueID: name = '', AccountType: way }: Request): Account | undefined {
  deleteDue(world);
  const isPhone = way === LoginWay.phoneAndCode || way === LoginWay.phoneAndPassword;
  return isPhone ? world.accounts.findByPhone(name) : world.accounts.find(name);
}

async function openKnown(line: Line, account: Account, request: Request): Promise<Account> {
  const { world } = line;
  const { UniqueID: name = '', MachineID: device = '', LoginPass: secret = '', AccountType: way } = request;
  const isTyped = secret !== '' && secret !== NOTHING_TYPED;
  if (way === LoginWay.signUp && isTyped) throw new Refusal(ErrorCodeType.AccountUsed);
  if (way === LoginWay.phoneAndCode && isTyped) {
    if (!proves(line, name, CodePurpose.login, secret)) throw new Refusal(ErrorCodeType.Register_BindPhone_CodeIncorrect);
    return account;
  }
  const { password, devices, profile } = account;
  const isSent = way === LoginWay.account && takeVouch(world, name);
  const isRight = isTyped ? await isPasswordOf(account, secret, line, device) : isSent || devices.includes(device);
  if ((password || profile.Phone || channelPlayer(account).is) && !isRight) throw new Refusal(ErrorCodeType.Passwd_Incorrect);
  return account;
}

async function openNew(line: Line, request: Request): Promise<Account> {
  const { world } = line;
  const { UniqueID: name = '', LoginPass: secret = '', AccountType: way = LoginWay.visitor, Phone = '', Code } = request;
  const { accounts } = world;
  if (way === LoginWay.visitor) return create(line, name);
  if (way === LoginWay.account && takeVouch(world, name)) {
    const account = create(line, name);
    channelPlayer(account).is = true;
    return account;
  }
  if (way === LoginWay.phoneAndCode && secret !== NOTHING_TYPED) {
    if (!proves(line, name, CodePurpose.login, secret)) throw new Refusal(ErrorCodeType.Register_BindPhone_CodeIncorrect);
    // Somebody may have chosen this number as a name.
    return withPhone(create(line, accounts.find(name) ? `phone ${name}` : name), name);
  }
  if (way !== LoginWay.signUp || secret === '' || secret === NOTHING_TYPED) throw new Refusal(ErrorCodeType.NotRegister);
  const checkPhone = () => {
    if (Phone && accounts.findByPhone(Phone)) throw new Refusal(ErrorCodeType.Register_BindPhone_PhoneBind);
  };
  checkPhone();
  if (Phone && !proves(line, Phone, CodePurpose.signUp, Code)) throw new Refusal(ErrorCodeType.Register_BindPhone_CodeIncorrect);
  const password = await hashPassword(secret, line.address);
  // Somebody else may have been faster while the password was hashed.
  checkPhone();
  if (accounts.find(name)) throw new Refusal(ErrorCodeType.AccountUsed);
  return withPhone(Object.assign(create(line, name), { password }), Phone);
}

function create(line: Line, name: string): Account {
  const { world } = line;
  const count = opened.get(line) ?? 0;
  if (count === limits.newAccounts) throw new Refusal(ErrorCodeType.RegisterLimit);
  opened.set(line, count + 1);
  return world.accounts.create(name, world.clock.now());
}

function withPhone(account: Account, phone: string): Account {
  if (phone) account.profile.Phone = phone;
  return account;
}

function recordOf(account: Account, world: World): Draft<ResponseOf<'LoginFastReq'>> {
  return {
    ...account.profile,
    UserID: account.id,
    RegisterDate: Math.floor(account.created / 1000),
    RegisterDays: registrationDay(account, world.clock.now()),
  };
}
