/** What it sells: a pass, the deluxe one for who has that and for who hasn't, and a pack of levels. */
export const passes = { supreme: 7401, upgrade: 7402, deluxe: 7403, levels: 7404 } as const;

/** What can be counted of a player's deeds for its challenges, and for the tasks of its event. */
export const seasonCounts = ['fish', 'precious', 'bosses', 'bullets', 'minutes', 'items', 'games', 'draws', 'room_2', 'room_3'] as const;
export type SeasonCount = (typeof seasonCounts)[number];

/** Experience for a level, and the last of them. */
export const LEVEL = 100;
export const TOP = 100;
/** So many packs of levels a season, and points of the season's progress for each step of their pool. */
export const PACKS = 10;
export const STEP = 1000;
