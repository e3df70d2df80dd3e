import { ErrorCodeType } from '../../proto/ErrorCodeType';
import type { Draft, RequestOf, ResponseOf } from '../../proto/messages';
import type { Account } from '../accounts/Account';
import { checkPassword } from '../accounts/password';
import { registrationDay } from '../accounts/registrationDay';
import type { Feature } from '../Feature';
import { Refusal } from '../Refusal';
import type { World } from '../World';

const LONGEST_NAME = 64;
const DEVICES_KEPT = 8;

/** Opens the account that a client names, a new one if there is none. */
export default {
  lineMessages: {
    async LoginFastReq(line, request) {
      const { account, isNew } = await open(line.world, request);
      line.enter(account).send('LoginFastReq', { ...recordOf(account, line.world), IsNew: isNew });
    },
    async ReconnectLoginFastReq(line, request) {
      // That client still shows a player, whom a new account would not be.
      if (!line.world.accounts.find(request.UniqueID ?? '')) throw new Refusal(ErrorCodeType.BlackList);
      const { account } = await open(line.world, request);
      line.enter(account).send('ReconnectLoginFastReq', recordOf(account, line.world));
    },
  },
} satisfies Feature;

/** Clients log in without a password. An account that has one therefore opens on the devices that have opened it before; another device needs the password. */
async function open(world: World, request: RequestOf<'LoginFastReq'>): Promise<{ account: Account; isNew: boolean }> {
  const { UniqueID: name = '', MachineID: device = '', LoginPass: password = '' } = request;
  if (!name || name.length > LONGEST_NAME || device.length > LONGEST_NAME) throw new Refusal(ErrorCodeType.BlackList);
  const known = world.accounts.find(name);
  const account = known ?? world.accounts.create(name, world.clock.now());
  const trusted = !account.password || (device && account.devices.includes(device));
  if (!trusted && !(await checkPassword(password, account.password ?? ''))) throw new Refusal(ErrorCodeType.Passwd_Incorrect);
  if (device) account.devices = [device, ...account.devices.filter((other) => other !== device)].slice(0, DEVICES_KEPT);
  return { account, isNew: !known };
}

function recordOf(account: Account, world: World): Draft<ResponseOf<'LoginFastReq'>> {
  return {
    ...account.profile,
    UserID: account.id,
    RegisterDate: Math.floor(account.created / 1000),
    RegisterDays: registrationDay(account, world.clock.now()),
  };
}
