import { Spine } from '#prefab/kit/basics';
import { Activity3001 } from '#views/activities/steps/Activity3001';
import { ladderPage } from './activity3010';

/** Rewards for the day's payments. */
export default ladderPage(Activity3001, {
  head: 'activity_day_head',
  note: 'activity_day_note',
  rules: 'activity_day_rules',
  hero: <Spine src="res/ani/heroes/shopkeeper" play="idle" scale={0.5} y={-72} />,
  color: 0x1f9a6a,
  rays: 0xffe07a,
});

export { answers } from './activity3010';
