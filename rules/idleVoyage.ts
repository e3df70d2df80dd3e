import { ItemId } from './ItemId';

/** The certificate that each ship needs, beginning with the first ship. */
export const passes = [ItemId.SailingPass, ItemId.PlatinumPass, ItemId.GoldDiamondPass] as const;

/** The states of a ship. */
export const [inPort, sailing, back] = [1, 2, 3] as const;
