/** How a fish has come into the sea: the values of `OutType` in its record. */
export enum OutType {
  Alone = 0,
  InSchool = 1,
  InRow = 2,
  /** It swims away from a centre, like the others that have come with it. */
  Spread = 3,
  /** A player has called it. */
  Called = 4,
  /** Clients don't show it. */
  Hidden = 9,
  /** It belongs to a formation that was passing when the player came. */
  InFormation = 11,
}

/** How the fish of one message swim together: the values of `ArrayType`. */
export enum ArrayType {
  School = 1,
  Formation = 2,
  Spread = 3,
}
