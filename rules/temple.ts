import { ItemId } from './ItemId';

/** The materials for an attempt to reach a higher multiple in the time temple. `column` is the table's column with their number. */
export const templeMaterials = [
  { column: 'Outdated', item: ItemId.TimeMachine },
  { column: 'Emerald', item: ItemId.Emerald },
  { column: 'Carbite', item: ItemId.Carbite },
  { column: 'Amethyst', item: ItemId.Amethyst },
  { column: 'RedCoral', item: ItemId.RedCoral },
] as const;
