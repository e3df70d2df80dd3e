import type { DeadFish, Winnings } from './DeadFish';
import type { Chair } from './state';

/** Keeps something for each chair until that chair reports the end of its show; null forgets it. */
function byChair<Kept>(): [save: (chair: Chair, kept: Kept | null) => void, get: (chair: Chair) => Kept | null] {
  const kept = new Map<Chair, Kept>();
  const save = (chair: Chair, value: Kept | null) => {
    if (value === null) kept.delete(chair);
    else kept.set(chair, value);
  };
  return [save, (chair) => kept.get(chair) ?? null];
}

export const [saveYaoQianShuInfo, getYaoQianShuInfo] = byChair<DeadFish>();
export const [saveNMWangInfo, getNMWangInfo] = byChair<DeadFish>();
export const [savePlotBossInfo, getPlotBossInfo] = byChair<DeadFish>();
export const [saveTianPengInfo, getTianPengInfo] = byChair<DeadFish>();
/** The id of the fish that dies with the report. */
export const [saveTianPengFish, getTianPengFish] = byChair<number>();

/** The dragon's treasure box, which opens when its fight is over. */
export interface OpenBox {
  /** The prize's place among all that may be in it. */
  slot: number;
  item: number;
  /** Gold is paid when it has been seen. */
  claim: Winnings | null;
}
export const [saveOpenBox, getOpenBox] = byChair<OpenBox>();
