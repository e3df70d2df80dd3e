import { FishRole } from '#rules/room/FishRole';
import type { FishItemInfo } from '../../../../.cache/proto/schema';

/** The third number of the dragon's death tells who has knocked a treasure box off it; -1: the last one, which opens. */
const opens = -1;

type Entry = Pick<FishItemInfo, 'Type' | 'Params'>;

/** Who gets a box for this catch. */
export const boxHolder = ({ Type, Params }: Entry): number => (Type === FishRole.Dragon && (Params[2] ?? 0) > 0 ? (Params[2] ?? 0) : 0);

export const opensBox = ({ Type, Params }: Entry): boolean => Type === FishRole.Dragon && Params[2] === opens;
