import type { Feature } from '../../Feature';

const news = `1. Set out from the new harbour town.
2. Choose your language in the login scene.
3. Switch music and sound effects on and off in the settings.`;

/** What is new in this version of the game. */
export default { web: { 'GET /newversiontips/': () => news } } satisfies Feature;
