import type { TextKey } from '#cache/names';
import { table } from './tables';

/** The text key of an item's name, or "" if the item is unknown. Cannons and wings have a table of their own. */
export function itemName(item: number | undefined): TextKey | '' {
  return (
    table('CfgItem').find(({ ID }) => ID === item)?.Name ?? table('CfgCannonAndWing').find(({ ItemId }) => ItemId === item)?.Name ?? ''
  );
}
