/** Windows that are still to come, by the names that others already open them with: the player is told that they aren't open yet. */
export type PlannedWindow = 'Win1AwardPool' | 'Win1Bottle' | 'Win1DownAPK' | 'Win1WanFaPreview' | 'Win2MyTitle';
