/*
 * Builds the shared challenge page for SeasonWhole and passes on the sample data of SeasonWeeks
 * unchanged.
 */
import { SeasonWhole } from '#views/season/SeasonWhole';
import { challengePage } from './SeasonWeeks';

export default challengePage(SeasonWhole);

export { answers, sample } from './SeasonWeeks';
