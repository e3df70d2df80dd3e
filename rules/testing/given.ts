/** Whatever gives a cannon or wings names its item: the server, the rules, or a table that isn't about cannons and wings themselves. */
const givers = import.meta.glob<string>(
  [
    '../../{server,rules}/**/*.{ts,json}',
    '../../resources/config*/*.json',
    '!**/*.test.ts',
    '!**/{CfgCannonAndWing,CfgAddtip}.json',
    // How fast cannons fire, and what robots wear.
    '!**/{cadence,regulars}.ts',
  ],
  { query: '?raw', import: 'default', eager: true },
);

/** The cannons and wings that players can get, besides those that come with VIP levels. */
export const given: ReadonlySet<number> = new Set(
  Object.values(givers).flatMap((text) => text.match(/\b10[23]\d\d\b/g)?.map(Number) ?? []),
);
