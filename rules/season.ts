/** The season's goods: two passes (`upgrade` is the deluxe one for players who have the first), and a pack of levels. */
export const passes = { supreme: 7401, upgrade: 7402, deluxe: 7403, levels: 7404 } as const;

/** Everything that can be counted for the season's challenges, and for the tasks of its event. */
export const seasonCounts = ['fish', 'precious', 'bosses', 'bullets', 'minutes', 'items', 'games', 'draws', 'room_2', 'room_3'] as const;
export type SeasonCount = (typeof seasonCounts)[number];

/** The experience for each level, and the number of the last level. */
export const LEVEL = 100;
export const TOP = 100;
/** How many packs of levels a player can buy in a season, and how many points of the season's progress make a step of the pool. */
export const PACKS = 10;
export const STEP = 1000;
