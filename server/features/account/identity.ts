import type { AnswerOf, OutcomeOf } from '#proto/answers';
import { CodePurpose } from '#proto/CodePurpose';
import type { RequestOf } from '#proto/messages';
import { isIdentityNumber, isRealName, type Withdrawal, withdrawals } from '#rules/identity';
import type { Account } from '../../accounts/Account';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';
import { table } from '../../tables';
import type { Caller } from '../../World';
import { deleteDue, deletion, TIME_TO_THINK } from './deletion';
import { hasIdentity, isIdentity, keepIdentity } from './provenIdentity';
import { proves } from './smsCodes';

/** The `SpreaderType` of the game's own form, which also asks for the phone. The forms of channels don't. */
const OWN_FORM = 1;

type Proof = { [Key in keyof RequestOf<'LogoffAccountReq'>]?: unknown };

/** Lets players prove who they are. Only players who have done so can have their account deleted, or take that back. */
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
    'POST /revoke': async ({ address, body }, world) => ({ errcode: withdrawals.indexOf(await keepAccount({ world, address }, body)) }),
  },
} satisfies Feature;

async function verify(player: Player, { RealName = '', IDCard = '' }: RequestOf<'BindAuth'>): Promise<AnswerOf<'BindAuth'>> {
  const { account, address } = player;
  if (!isRealName(RealName) || !isIdentityNumber(IDCard)) return { ResCode: 'malformed' };
  if (!(await keepIdentity(account, RealName + IDCard, address))) return { ResCode: 'again' };
  account.profile.IsAuth = true;
  const awards = table('CfgConfig').find(({ Variable }) => Variable === 'RealName')?.Value5 as [number, number][];
  return { ResCode: 'done', Award: give(player, awards) };
}

async function applyForDeletion(player: Player, proof: Proof): Promise<OutcomeOf<'LogoffAccountReq'>> {
  const { account, world } = player;
  if (!isCalled(account, proof.Account)) return 'account';
  if (!hasIdentity(account)) return 'noName';
  if (proof.SpreaderType === OWN_FORM && !account.profile.Phone) return 'noPhone';
  const result = await check(player, account, proof);
  if (result === 'done') deletion(account).finish = Math.floor(world.clock.now() / 1000) + TIME_TO_THINK;
  return result;
}

async function keepAccount(caller: Caller, proof: Proof): Promise<Withdrawal> {
  const { world } = caller;
  const name = String(proof.Account);
  const account = world.accounts.find(name) ?? world.accounts.findByPhone(name);
  if (!account || deletion(account).finish === 0) return 'unknown';
  const result = await check(caller, account, proof);
  if (result === 'done') deletion(account).finish = 0;
  world.accounts.save(account);
  return result;
}

async function check(caller: Caller, account: Account, proof: Proof): Promise<'done' | 'phone' | 'identity' | 'code'> {
  // If the account has a phone number, it must match, whatever form the caller claims to use.
  const { Phone } = account.profile;
  if (Phone && Phone !== proof.Phone) return 'phone';
  if (!(await isIdentity(account, `${proof.Name}${proof.IDCard}`, caller.address))) return 'identity';
  return !Phone || proves(caller, Phone, CodePurpose.deletion, proof.Code) ? 'done' : 'code';
}

/** Whether the account goes by that name, or by that phone number, because some players log in with it. */
function isCalled({ name, profile }: Account, given: unknown): boolean {
  return given === name || (Boolean(profile.Phone) && given === profile.Phone);
}
