import { ItemId } from './ItemId';

/** The gold for one day of a cannon or wings, for each step of their quality. Those that never expire are worth as much as for a month. */
const GOLD = 100_000;
const [day, month] = [86_400, 30 * 86_400];

/** The gold that a player gets instead of a cannon or wings that they have for good already. */
export const worthOf = (quality: number, seconds = 0) => [ItemId.Gold, Math.round((quality * GOLD * (seconds || month)) / day)] as const;
