interface ActivityPage {
  /** The tracking point of the first look at it. */
  readonly point?: number;
  /** Its tab says that it ends soon. */
  readonly isLimited?: boolean;
}

/** The activities that have a page, by their numbers: each is the prefab `Win1/Activity/activityNUMBER`. */
export const activityPages: Readonly<Record<number, ActivityPage>> = {
  3001: { point: 134, isLimited: true },
  3010: { point: 135 },
  3061: { point: 127 },
  3063: { isLimited: true },
  6001: { point: 124, isLimited: true },
};
