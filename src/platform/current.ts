import type { SDKBase } from './SDKBase';

/** The adapter of the channel that the game runs in. It is created by the first login scene. */
export const current: { sdk: SDKBase | null } = { sdk: null };
