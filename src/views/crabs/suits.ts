import { ItemId } from '#rules/ItemId';

/** The suits that fish of the octopus's sea carry, in the order in which they are counted. */
export const suits = [ItemId.Spades, ItemId.Hearts, ItemId.Clubs, ItemId.DiamondSuit, ItemId.CrownSuit];
