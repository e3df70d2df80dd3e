import type { ResponseOf } from '#proto/messages';
import type { DeadFish } from './DeadFish';
import type { Chair } from './state';

// What shells and pages outside keep about a room and find again here. The room's own parts keep what they need themselves.

/** Reads and writes one value. */
function kept<Value>(first: Value): [get: () => Value, set: (value: Value) => void] {
  let value = first;
  return [
    () => value,
    (next) => {
      value = next;
    },
  ];
}

/** The same for each chair, until that chair reports the end of its show; null forgets it. */
function keptByChair<Value>(): [save: (chair: Chair, value: Value | null) => void, get: (chair: Chair) => Value | null] {
  const values = new Map<Chair, Value | null>();
  return [(chair, value) => void values.set(chair, value), (chair) => values.get(chair) ?? null];
}

export const [saveYaoQianShuInfo, getYaoQianShuInfo] = keptByChair<DeadFish>();
export const [saveNMWangInfo, getNMWangInfo] = keptByChair<DeadFish>();
export const [savePlotBossInfo, getPlotBossInfo] = keptByChair<DeadFish>();
export const [saveTianPengInfo, getTianPengInfo] = keptByChair<DeadFish>();
/** The id of the fish that dies with the report. */
export const [saveTianPengFish, getTianPengFish] = keptByChair<number>();

/** The own bomb head that was chosen last. */
export const [getDantouid, setDantouid] = kept<number | null>(null);
/** Whether bombs drop by themselves; 0 for no. */
export const [autoUseBoom, setAutoUseBoom] = kept(0);
/** How often the sea king was entered; -1 when nobody has said. */
export const [getNMWangComeInTimes, setNMWangComeInTimes] = kept(-1);
export const [getNianCfg, setNianCfg] = kept<object | null>(null);
export const [getAlchemyCfg, onAlchemyCfgResp] = kept<ResponseOf<'AlchemyCfgResp'> | null>(null);
export const [getSceneChange, onChangeSceneResp] = kept<ResponseOf<'ChangeSceneResp'> | null>(null);

/** Fish of that kind stay through the last change of scenes. */
export function isRetainFish(kind: number): boolean {
  return getSceneChange()?.RetainFishID.includes(kind) ?? false;
}

/** Tips over fish that show now. */
const [getTips, setTips] = kept(0);
export const getFishTipCount = getTips;
export function setFishTipCount(change: number): void {
  setTips(Math.max(0, getTips() + change));
}
