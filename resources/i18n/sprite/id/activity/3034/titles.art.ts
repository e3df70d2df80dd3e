/*
 * Exports what the shared seasonTitles makes for Indonesian.
 */
import { seasonTitles } from '#art/seasonTitles';

export default seasonTitles('id');
