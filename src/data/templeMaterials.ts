/** What an attempt at a higher multiple of the time temple takes besides diamonds: the column of its count, and the item. */
export const templeMaterials = [
  { column: 'Outdated', item: 10028 },
  { column: 'Emerald', item: 10027 },
  { column: 'Carbite', item: 10026 },
  { column: 'Amethyst', item: 10025 },
  { column: 'RedCoral', item: 10024 },
] as const;
