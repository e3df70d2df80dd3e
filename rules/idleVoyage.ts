import { ItemId } from './ItemId';

/** The family of packs with certificates for the third ship. */
export const CERTIFICATES = 85;

/** What each ship sails for, from the first. */
export const passes = [ItemId.SailingPass, ItemId.PlatinumPass, ItemId.GoldDiamondPass] as const;
