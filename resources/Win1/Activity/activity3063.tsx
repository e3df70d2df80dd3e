import { Activity3063 } from '#views/activities/Activity3063';
import { ladderPage } from './activity3010';

/** Awards for the week's payments. */
export default ladderPage(Activity3063, { head: 'activity_week_head', note: 'CfgConfig1112', rules: 'activity_week_rules' });

export { answers } from './activity3010';
