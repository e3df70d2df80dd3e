import { Activity3001 } from '#views/activities/Activity3001';
import { ladderPage } from './activity3010';

/** Awards for the day's payments. */
export default ladderPage(Activity3001, { head: 'activity_day_head', note: 'activity_day_note', rules: 'activity_day_rules' });

export { answers } from './activity3010';
