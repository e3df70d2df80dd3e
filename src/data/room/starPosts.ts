/** The star posts at the table that the player can open. Each is named by the kind of the guard that has left it. */
export const starPosts = { kinds: [] as readonly number[] };
