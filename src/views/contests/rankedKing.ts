import type { Ranked } from '#common/forms/RankList';
import { FuncCfg } from '#data/FuncCfg';
import { shortNumber } from '#GameUtils/numbers';
import type { ResponseOf } from '#proto/messages';

export type King = NonNullable<ResponseOf<'FishKingCompeteRankResp'>['UserInfo']>;

/** What they compete in; undefined for a task that this client doesn't know. */
export const taskOf = (id: number) => FuncCfg.findCfg('CfgFishask').find(({ FishTaskID }) => FishTaskID === id);

/** How a player stands in that task. */
export function rankedKing({ ID = 0, NickName = '', VipLevel, FaceID = 1, TaskValue = 0, Award }: King, task: number): Ranked {
  const isTimes = taskOf(task)?.SpeField === 'fishask_times';
  const score = isTimes ? `x${TaskValue}` : shortNumber(TaskValue);
  return { place: ID, name: NickName, face: FaceID, vip: VipLevel || undefined, score, awards: Award };
}
