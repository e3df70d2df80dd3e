import { FuncCfg } from './FuncCfg';

/** A possible prize of the dragon's chest: an item, and a text that says how much of it. */
export interface BoxPrize {
  item: number;
  text: string;
  /** How the prize sparkles in a list, from 1 to 3. */
  light: number;
}

export const boxPrizes = (): BoxPrize[] =>
  ((FuncCfg.getDefineValue('LongShenBaoXiang')?.Value5 ?? []) as [number, string, number][]).map(([item, text, light]) => ({
    item,
    text,
    light,
  }));
