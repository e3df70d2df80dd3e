import type { TextKey } from '#cache/names';
import { CodePurpose } from '#proto/CodePurpose';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { verifyPhoneNum } from '#rules/typed';
import { hashPassword } from '../../accounts/password';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import { playerOf } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import type { Caller } from '../../World';
import type { WebRequest } from '../../web/WebRequest';
import { maySend, proves, sendCode } from './smsCodes';

/** Answers for the page, which shows `msg`. A status of 0 means that nothing was done. */
const done = (msg: TextKey) => ({ status: 1, msg });
const refused = (msg: TextKey) => ({ status: 0, msg });

const forUnusedPhones = [CodePurpose.signUp, CodePurpose.newPhone];
const forBoundPhones = [CodePurpose.resetPassword, CodePurpose.currentPhone, CodePurpose.deletion];

/** What players do with their phone number: ask for codes by SMS, reset a forgotten password, or change the number. */
export default {
  messages: {
    /** Binds a phone number to an account that has none yet. */
    BindPhoneReq(player, { Phone = '', Code }) {
      const { account, world } = player;
      if (account.profile.Phone) throw new Refusal(ErrorCodeType.BindPhone_Binded);
      if (!verifyPhoneNum(Phone) || !proves(player, Phone, CodePurpose.newPhone, Code))
        throw new Refusal(ErrorCodeType.BindPhone_CodeIncorrect);
      if (world.accounts.findByPhone(Phone)) throw new Refusal(ErrorCodeType.BindPhone_PhoneBind);
      account.profile.Phone = Phone;
      return { Award: give(player, table('CfgConfig').find(({ Variable }) => Variable === 'BindPhone')?.Value5 as [number, number][]) };
    },
  },
  web: {
    'GET /home/aliyunsms/sendSms'({ address, query: { phone = '', type } }, world) {
      const purpose = Number(type);
      if (!verifyPhoneNum(phone) || !(purpose in CodePurpose)) return refused('请输入正确的手机号');
      const owner = world.accounts.findByPhone(phone);
      if (owner && forUnusedPhones.includes(purpose)) return refused('该手机号已被使用');
      if (!owner && forBoundPhones.includes(purpose)) return refused('该手机号未绑定账号');
      if (!maySend({ world, address }, phone)) return refused('操作过于频繁，请稍后再试');
      sendCode(world, phone, purpose);
      return done('验证码已发送');
    },

    async 'POST /api/account/resetPwd'({ address, body }, world) {
      const [phone, pwd] = [String(body.phone), String(body.pwd ?? '')];
      const account = world.accounts.findByPhone(phone);
      if (!pwd || !account || !proves({ world, address }, phone, CodePurpose.resetPassword, body.code))
        return refused('请输入正确的验证码');
      account.password = await hashPassword(pwd, address);
      // Everybody who knew the old password must type the new one.
      account.devices = [];
      world.dismiss(account);
      world.accounts.save(account);
      return done('密码重置成功');
    },

    /** Checks the code that was sent to the current phone. It stays valid, because it is sent again together with the new phone's code. */
    'GET /api/account/changephone': ({ address, query }, world) =>
      provesOwn({ world, address }, query.oldphone, query.code, true) ? done('验证成功') : refused('请输入正确的验证码'),

    'POST /api/account/changephone': ({ address, body }, world) => bindNewPhone({ world, address }, body),
  },
  director: {
    /** `{ phone, purpose }`: sends a code for that `CodePurpose`, and returns it. */
    code: ({ phone, purpose }, world) => ({ code: sendCode(world, String(phone), purpose as CodePurpose) }),
  },
} satisfies Feature;

async function bindNewPhone(caller: Caller, { oldphone, oldcode, newphone, code, pwd }: WebRequest['body']) {
  const { world } = caller;
  const phone = String(newphone);
  const account = world.accounts.findByPhone(String(oldphone));
  if (!pwd || !verifyPhoneNum(phone)) return refused('请输入正确的手机号');
  if (world.accounts.findByPhone(phone)) return refused('该手机号已被使用');
  if (!account || !provesOwn(caller, oldphone, oldcode, true) || !proves(caller, phone, CodePurpose.newPhone, code)) {
    return refused('请输入正确的验证码');
  }
  provesOwn(caller, oldphone, oldcode);
  account.profile.Phone = phone;
  account.password = await hashPassword(String(pwd), caller.address);
  // The player does this in the game, on the device that was used last, so that device stays known. If somebody is logged in from another
  // address, it is somebody else.
  const isThere = playerOf(account)?.address === caller.address;
  account.devices = isThere ? account.devices.slice(0, 1) : [];
  if (!isThere) world.dismiss(account);
  world.accounts.save(account);
  return done('手机号修改成功');
}

function provesOwn(caller: Caller, phone: unknown, code: unknown, keep = false): boolean {
  return proves(caller, String(phone), CodePurpose.currentPhone, code, keep);
}
