/** Draws one of them, by a luck of at least 0 and below 1. Undefined only when there are none. */
export const pick = <Item>(items: ArrayLike<Item>, luck = Math.random()): Item | undefined => items[Math.floor(luck * items.length)];
