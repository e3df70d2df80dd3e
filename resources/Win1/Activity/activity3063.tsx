import { Spine } from '#prefab/kit/basics';
import { purseBonus } from '#rules/shop/purseBonus';
import { Activity3063 } from '#views/activities/steps/Activity3063';
import { ladderPage } from './activity3010';

/** Rewards for the week's payments. */
export default ladderPage(Activity3063, {
  head: 'activity_week_head',
  note: 'CfgConfig1112',
  tip: 'activity_week_purse',
  rules: 'activity_week_rules',
  params: [purseBonus],
  hero: <Spine src="res/ani/heroes/dragonking" play="idle" scale={0.46} y={-72} />,
  color: 0x7a3ae0,
  rays: 0xffc0f4,
});

export { answers } from './activity3010';
