/*
 * Keeps the levels of a player's artifacts and raises them for materials. Both requests end in
 * `grow`, which finds the row of the next level in the table, takes its cost and only then stores
 * the level.
 */
import { ErrorCodeType } from '../../../proto/ErrorCodeType';
import { kept } from '../../accounts/Account';
import { spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';

/** The levels of the three kinds, 0 for one that the player doesn't have. */
const artifacts = kept('artifacts', () => ({ levels: [0, 0, 0] }));

export default {
  messages: {
    ArtifactResp: (player) => ({ IDS: artifacts(player.account).levels }),
    ArtifactActivateReq: (player, { ID = 0 }) => grow(player, ID, true),
    ArtifactLevelUpReq: (player, { ID = 0 }) => grow(player, ID, false),
  },
} satisfies Feature;

/** Waking one is its first level. */
function grow({ account }: Player, kind: number, wakes: boolean) {
  const { levels } = artifacts(account);
  // Kinds count from 1 and the list from 0. A kind outside the list reads as level 0 and fails for
  // want of a row.
  const level = levels[kind - 1] ?? 0;
  const next = table('CfgSq').find((row) => row.Type === kind && row.Level === level + 1);
  if (!next || wakes !== (level === 0)) throw new Refusal(ErrorCodeType.Retry);
  const [material, count] = next.Cost;
  // This is the last check, so the level rises only once the material is paid.
  if (!spend(account, { ID: material, Counts: count })) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
  levels[kind - 1] = level + 1;
  return { ID: kind, LeftMat: { Info: [{ ID: material, Counts: bag(account).items[material] }] } };
}
