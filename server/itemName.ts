import type { TextKey } from '../.cache/names';
import { table } from './tables';

/** What an item is called; nothing for one that isn't known. Cannons and wings stand in a table of their own. */
export function itemName(item: number | undefined): TextKey | '' {
  return (
    table('CfgItem').find(({ ID }) => ID === item)?.Name ?? table('CfgCannonAndWing').find(({ ItemId }) => ItemId === item)?.Name ?? ''
  );
}
