/*
 * Reuses the tiger's page and sample answers for the heroes' hunt.
 */
import { huntPage } from './activity3057';

export default huntPage('heroes');

export { answers } from './activity3057';
