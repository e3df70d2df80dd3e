/** What a table is told of a world boss. */
export enum BossNotice {
  Soon = 1,
  Here = 2,
  Leaves = 3,
  Gone = 4,
}

/** How the black tortoise's guards stop guarding it. */
export enum GuardsEnd {
  Beaten = 1,
  Fled = 2,
}
