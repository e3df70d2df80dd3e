import { CodePurpose } from '#proto/CodePurpose';
import type { RequestOf } from '#proto/messages';
import { isIdentityNumber, isRealName } from '#rules/identity';
import type { Account } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { table } from '../../tables';
import { deleteDue, deletion, TIME_TO_THINK } from './deletion';
import { hasIdentity, isIdentity, keepIdentity } from './provenIdentity';
import { type Caller, proves } from './smsCodes';

/** Results as the client knows them. */
const auth = { done: 0, malformed: 3, again: 5 };
const logoff = { done: 0, noName: 1, noPhone: 2, account: 3, phone: 4, code: 5, identity: 6 };
const revoke = { done: 0, phone: 1, code: 2, identity: 3, unknown: 4 };

/** The game's own form asks for the phone too; a channel's doesn't. */
const OWN_FORM = 1;

type Proof = { [Key in keyof RequestOf<'LogoffAccountReq'>]?: unknown };

/** Players prove who they are, and only who did can have the account deleted, or keep it after all. */
export default {
  everySecond: deleteDue,
  messages: {
    BindAuth: async (player, request) => player.send('BindAuth', await verify(player, request)),

    async LogoffAccountReq(player, request) {
      const ResCode = await applyForDeletion(player, request);
      return { ResCode };
    },
  },
  web: {
    'POST /revoke': async ({ address, body }, world) => ({ errcode: await keepAccount({ world, address }, body) }),
  },
} satisfies Feature;

async function verify(player: Player, { RealName = '', IDCard = '' }: RequestOf<'BindAuth'>) {
  const { account } = player;
  if (!isRealName(RealName) || !isIdentityNumber(IDCard)) return { ResCode: auth.malformed };
  if (!(await keepIdentity(account, RealName, IDCard))) return { ResCode: auth.again };
  account.profile.IsAuth = true;
  const awards = table('CfgConfig').find(({ Variable }) => Variable === 'RealName')?.Value5 as [number, number][];
  return { ResCode: auth.done, Award: give(player, awards) };
}

async function applyForDeletion(player: Player, proof: Proof): Promise<number> {
  const { account, world } = player;
  if (!isCalled(account, proof.Account)) return logoff.account;
  if (!hasIdentity(account)) return logoff.noName;
  if (proof.SpreaderType === OWN_FORM && !account.profile.Phone) return logoff.noPhone;
  const result = await check(player, account, proof);
  if (result === 'done') deletion(account).finish = Math.floor(world.clock.now() / 1000) + TIME_TO_THINK;
  return logoff[result];
}

async function keepAccount(caller: Caller, proof: Proof): Promise<number> {
  const { world } = caller;
  const name = String(proof.Account);
  const account = world.accounts.find(name) ?? world.accounts.findByPhone(name);
  if (!account || deletion(account).finish === 0) return revoke.unknown;
  const result = await check(caller, account, proof);
  if (result === 'done') deletion(account).finish = 0;
  world.accounts.save(account);
  return revoke[result];
}

async function check(caller: Caller, account: Account, proof: Proof): Promise<'done' | 'phone' | 'identity' | 'code'> {
  // A bound phone has to agree, whatever form the caller claims to have.
  const { Phone } = account.profile;
  if (Phone && Phone !== proof.Phone) return 'phone';
  if (!(await isIdentity(account, proof.Name, proof.IDCard))) return 'identity';
  return !Phone || proves(caller, Phone, CodePurpose.deletion, proof.Code) ? 'done' : 'code';
}

/** Some log in by their phone. */
function isCalled({ name, profile }: Account, given: unknown): boolean {
  return given === name || (Boolean(profile.Phone) && given === profile.Phone);
}
