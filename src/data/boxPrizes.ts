import { FuncCfg } from './FuncCfg';

/** What may be in the chest of the dragon: an item and the text of how much of it. */
export interface BoxPrize {
  item: number;
  text: string;
}

export const boxPrizes = (): BoxPrize[] =>
  ((FuncCfg.getDefineValue('LongShenBaoXiang')?.Value5 ?? []) as [number, string][]).map(([item, text]) => ({ item, text }));
