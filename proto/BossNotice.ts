/** What the server tells a table about a world boss. */
export enum BossNotice {
  Soon = 1,
  Here = 2,
  Leaves = 3,
  Gone = 4,
}

/** Why the black tortoise's guards stop protecting it. */
export enum GuardsEnd {
  Beaten = 1,
  Fled = 2,
}
