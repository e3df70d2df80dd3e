import { ItemId } from './ItemId';

/** What each ship sails for, from the first. */
export const passes = [ItemId.SailingPass, ItemId.PlatinumPass, ItemId.GoldDiamondPass] as const;

/** Of a ship. */
export const [inPort, sailing, back] = [1, 2, 3] as const;
