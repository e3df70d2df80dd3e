/*
 * Lets players wake and raise artifacts for materials, and mails the coins that these bring each
 * day. Levels are shared with `bonus.ts`, which turns them into the daily sum, so a raise counts
 * from the next time that the sum is asked for.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { keptToday } from '../../accounts/keptToday';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { switchOf } from '../client/switchValues';
import { sendMail } from '../mail/mails';
import { artifacts, bonusOf } from './bonus';

/** Whether today's coins have been mailed. */
const supply = keptToday('artifactSupply', () => ({ sent: false }));

export default {
  cameToday(player) {
    const coins = bonusOf(player.account, 'day');
    // With no coins to send, `sent` stays false, so an artifact woken later can still bring a mail
    // that day.
    const today = supply(player);
    if (today.sent || coins === 0) return;
    today.sent = true;
    sendMail(player, { title: 'mail_supply', text: 'mail_supply_text', awards: [[ItemId.Gold, coins]] });
  },
  messages: {
    ArtifactResp: (player) => ({ IDS: artifacts(player.account).levels }),
    ArtifactActivateReq: (player, { ID = 0 }) => grow(player, ID, true),
    ArtifactLevelUpReq: (player, { ID = 0 }) => grow(player, ID, false),
  },
} satisfies Feature;

/** Raises an artifact by one level. The first level is called waking it. */
function grow({ account }: Player, kind: number, wakes: boolean) {
  const { levels } = artifacts(account);
  const level = levels[kind - 1] ?? 0;
  // No row is found for an unknown kind or beyond the highest level, and both are refused below.
  const next = table('CfgSq').find((row) => row.Type === kind && row.Level === level + 1);
  const [cannon = 0, vip = 0] = switchOf(account, 'OpenFaBao');
  if (account.profile.Cannon < cannon || account.profile.VipLevel < vip) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
  // Waking needs level 0 and raising needs at least 1. All such checks come before `spend`, so a
  // refusal costs nothing.
  if (!next || wakes !== (level === 0)) throw new Refusal(ErrorCodeType.Retry);
  const [material, count] = next.Cost;
  if (!spend(account, { ID: material, Counts: count })) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
  levels[kind - 1] = level + 1;
  return { ID: kind, LeftMat: { Info: [{ ID: material, Counts: bag(account).items[material] }] } };
}
