import { ItemId } from '#rules/ItemId';

/** What fish of the octopus' sea carry, in the order in which they are counted. */
export const suits = [ItemId.Spades, ItemId.Hearts, ItemId.Clubs, ItemId.DiamondSuit, ItemId.CrownSuit];
