import type { Winnings } from './DeadFish';
import type { Chair } from './state';

/** The dragon's treasure box. It opens when the fight is over. */
interface OpenBox {
  /** The prize's index in the list of all possible prizes. */
  slot: number;
  item: number;
  /** The gold in the box. It is paid when the player has seen it. */
  claim: Winnings | null;
}

const boxes = new Map<Chair, OpenBox>();

/** Saves the box of a chair; null deletes it. */
export function saveOpenBox(chair: Chair, box: OpenBox | null): void {
  if (box === null) boxes.delete(chair);
  else boxes.set(chair, box);
}

export const getOpenBox = (chair: Chair): OpenBox | null => boxes.get(chair) ?? null;
