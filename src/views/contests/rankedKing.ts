import type { Ranked } from '#common/forms/RankList';
import { FuncCfg } from '#data/FuncCfg';
import { shortNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';

export type King = NonNullable<ResponseOf<'FishKingCompeteRankResp'>['UserInfo']>;

/** The contest's task, or undefined if this client doesn't know it. */
export const taskOf = (id: number) => FuncCfg.findCfg('CfgFishask').find(({ FishTaskID }) => FishTaskID === id);

/** Converts a player of the contest into a row of a ranking. */
export function rankedKing({ ID = 0, NickName = '', VipLevel, FaceID = 1, TaskValue = 0, Award }: King, task: number): Ranked {
  const isTimes = taskOf(task)?.SpeField === 'fishask_times';
  const score = isTimes ? `x${TaskValue}` : shortNumber(TaskValue);
  return { place: ID, name: NickName, face: FaceID, vip: VipLevel || undefined, score, awards: Award };
}
