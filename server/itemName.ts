import { table } from './tables';

/** The text key of what an item is called; nothing for one that isn't known. Cannons and wings stand in a table of their own. */
export function itemName(item: number | undefined): string {
  return (
    table('CfgItem').find(({ ID }) => ID === item)?.Name ?? table('CfgCannonAndWing').find(({ ItemId }) => ItemId === item)?.Name ?? ''
  );
}
