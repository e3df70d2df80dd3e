import type { SDKBase } from './SDKBase';

/** The adapter of the channel that the game runs in, from the first login scene on. */
export const current: { sdk: SDKBase | null } = { sdk: null };
