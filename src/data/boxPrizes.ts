import { FuncCfg } from './FuncCfg';

/** What may be in the chest of the dragon: an item and the text of how much of it. */
export interface BoxPrize {
  item: number;
  text: string;
  /** How it sparkles in a list, from 1 to 3. */
  light: number;
}

export const boxPrizes = (): BoxPrize[] =>
  ((FuncCfg.getDefineValue('LongShenBaoXiang')?.Value5 ?? []) as [number, string, number][]).map(([item, text, light]) => ({
    item,
    text,
    light,
  }));
