/** The files that can give a cannon or wings to players: the server, the rules, and all tables that don't describe cannons and wings. */
const givers = import.meta.glob<string>(
  [
    '../../{server,rules}/**/*.{ts,json}',
    '../../resources/config*/*.json',
    '!**/*.test.ts',
    '!**/{CfgCannonAndWing,CfgAddtip}.json',
    // These two only contain how fast cannons fire, and what robots wear.
    '!**/{cadence,regulars}.ts',
  ],
  { query: '?raw', import: 'default', eager: true },
);

/** The cannons and wings that players can get, except those that come with VIP levels. */
export const given: ReadonlySet<number> = new Set(
  Object.values(givers).flatMap((text) => text.match(/\b10[23]\d\d\b/g)?.map(Number) ?? []),
);
