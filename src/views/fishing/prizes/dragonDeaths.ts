import type { FishItemInfo } from '../../../../.cache/proto/schema';

/** The dragon's way of death. Its third number tells who has knocked a treasure box off it; -1: the last one, which opens. */
const dragon = 62;
const opens = -1;

type Entry = Pick<FishItemInfo, 'Type' | 'Params'>;

/** Who gets a box for this catch. */
export const boxHolder = ({ Type, Params }: Entry): number => (Type === dragon && (Params[2] ?? 0) > 0 ? (Params[2] ?? 0) : 0);

export const opensBox = ({ Type, Params }: Entry): boolean => Type === dragon && Params[2] === opens;
