import { ItemId } from './ItemId';

/** Gold for a day of a cannon or wings, by their quality. For good they are worth as much as for a month. */
const GOLD = 100_000;
const [day, month] = [86_400, 30 * 86_400];

/** What comes in place of a cannon or wings that the player has for good already. */
export const worthOf = (quality: number, seconds = 0) => [ItemId.Gold, Math.round((quality * GOLD * (seconds || month)) / day)] as const;
