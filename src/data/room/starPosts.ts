/** Star posts at the table that the player can open, by the kinds of the guards who have left them. */
export const starPosts = { kinds: [] as readonly number[] };
