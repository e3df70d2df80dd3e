import type { FishItemInfo } from '../../../../.cache/proto/schema';
import { FuncCfg } from '../../../data/FuncCfg';

/** The dragon's way of death. Its third number tells who has knocked a treasure box off it; -1: the last one, which opens. */
const dragon = 62;
const opens = -1;

/** What may be in the box: an item and the text of how much of it. */
export interface BoxPrize {
  item: number;
  text: string;
}

export const boxPrizes = (): BoxPrize[] =>
  ((FuncCfg.getDefineValue('LongShenBaoXiang')?.Value5 ?? []) as [number, string][]).map(([item, text]) => ({ item, text }));

type Entry = Pick<FishItemInfo, 'Type' | 'Params'>;

/** Who gets a box for this catch. */
export const boxHolder = ({ Type, Params }: Entry): number => (Type === dragon && (Params[2] ?? 0) > 0 ? (Params[2] ?? 0) : 0);

export const opensBox = ({ Type, Params }: Entry): boolean => Type === dragon && Params[2] === opens;
