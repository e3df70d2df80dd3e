/** Picks one of the items at random. `luck` is a number from 0 to below 1. The result is undefined only if there are no items. */
export const pick = <Item>(items: ArrayLike<Item>, luck = Math.random()): Item | undefined => items[Math.floor(luck * items.length)];
