import { ItemId } from './ItemId';

/** What an attempt at a higher multiple of the time temple takes besides diamonds: the column of its count, and the item. */
export const templeMaterials = [
  { column: 'Outdated', item: ItemId.TimeMachine },
  { column: 'Emerald', item: ItemId.Emerald },
  { column: 'Carbite', item: ItemId.Carbite },
  { column: 'Amethyst', item: ItemId.Amethyst },
  { column: 'RedCoral', item: ItemId.RedCoral },
] as const;
