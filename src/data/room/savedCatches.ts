import type { Winnings } from './DeadFish';
import type { Chair } from './state';

/** The dragon's treasure box, which opens when its fight is over. */
interface OpenBox {
  /** The prize's place among all that may be in it. */
  slot: number;
  item: number;
  /** Gold is paid when it has been seen. */
  claim: Winnings | null;
}

const boxes = new Map<Chair, OpenBox>();

/** Null forgets it. */
export function saveOpenBox(chair: Chair, box: OpenBox | null): void {
  if (box === null) boxes.delete(chair);
  else boxes.set(chair, box);
}

export const getOpenBox = (chair: Chair): OpenBox | null => boxes.get(chair) ?? null;
