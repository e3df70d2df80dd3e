import type { FishItemInfo } from '#cache/proto/schema';
import { wear } from '#common/items/wear';
import { getOpenBox, saveOpenBox } from '#data/room/savedCatches';
import { isOwnChair } from '#data/room/seats';
import { FishRole } from '#rules/room/FishRole';

/**
 * The third parameter of the dragon's death is the id of the player who has knocked a treasure box off it. This value means that the dragon
 * is beaten and a box opens.
 */
export const boxOpens = -1;

type Entry = Pick<FishItemInfo, 'Type' | 'Params'>;

/** The id of the player who gets a box for this hit, or 0. */
export const boxHolder = ({ Type, Params }: Entry): number => (Type === FishRole.Dragon && (Params[2] ?? 0) > 0 ? (Params[2] ?? 0) : 0);

export const opensBox = ({ Type, Params }: Entry): boolean => Type === FishRole.Dragon && Params[2] === boxOpens;

/** Gives a player what is in their treasure box. Called when the box was shown, or when it can't be shown. */
export function emptyBox(chair: number): void {
  const box = getOpenBox(chair);
  if (!box) return;
  saveOpenBox(chair, null);
  box.claim?.pay();
  if (isOwnChair(chair)) wear(box.item);
}
