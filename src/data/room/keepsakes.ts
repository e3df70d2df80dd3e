import type { ResponseOf } from '#proto/messages';
import type { DeadFish } from './DeadFish';
import type { Chair } from './state';

// Values that shells and pages outside of this repository store for a room and read again here. The room's own code doesn't use them.

/** Returns two functions that read and write one value. */
function kept<Value>(first: Value): [get: () => Value, set: (value: Value) => void] {
  let value = first;
  return [
    () => value,
    (next) => {
      value = next;
    },
  ];
}

/** Does the same with one value for each chair. It is kept until the chair reports the end of its animation; null deletes it. */
function keptByChair<Value>(): [save: (chair: Chair, value: Value | null) => void, get: (chair: Chair) => Value | null] {
  const values = new Map<Chair, Value | null>();
  return [(chair, value) => void values.set(chair, value), (chair) => values.get(chair) ?? null];
}

export const [saveYaoQianShuInfo, getYaoQianShuInfo] = keptByChair<DeadFish>();
export const [saveNMWangInfo, getNMWangInfo] = keptByChair<DeadFish>();
export const [savePlotBossInfo, getPlotBossInfo] = keptByChair<DeadFish>();
export const [saveTianPengInfo, getTianPengInfo] = keptByChair<DeadFish>();
/** The id of the fish that dies with this report. */
export const [saveTianPengFish, getTianPengFish] = keptByChair<number>();

/** The bomb head that the player has chosen last. */
export const [getDantouid, setDantouid] = kept<number | null>(null);
/** Whether bombs are dropped automatically, or 0. */
export const [autoUseBoom, setAutoUseBoom] = kept(0);
/** How often the player has entered the sea king's fight, or -1 if that is unknown. */
export const [getNMWangComeInTimes, setNMWangComeInTimes] = kept(-1);
export const [getNianCfg, setNianCfg] = kept<object | null>(null);
export const [getAlchemyCfg, onAlchemyCfgResp] = kept<ResponseOf<'AlchemyCfgResp'> | null>(null);
export const [getSceneChange, onChangeSceneResp] = kept<ResponseOf<'ChangeSceneResp'> | null>(null);

/** Whether fish of this kind have stayed through the last change of scenes. */
export function isRetainFish(kind: number): boolean {
  return getSceneChange()?.RetainFishID.includes(kind) ?? false;
}

/** How many fish show a tip now. */
const [getTips, setTips] = kept(0);
export const getFishTipCount = getTips;
export function setFishTipCount(change: number): void {
  setTips(Math.max(0, getTips() + change));
}
