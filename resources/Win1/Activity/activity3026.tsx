import { Spine } from '#prefab/kit/basics';
import { Activity3026 } from '#views/activities/steps/Activity3026';
import { ladderPage } from './activity3010';

/** Rewards for what the player has won from bosses, and the way to the players who have won the most. */
export default ladderPage(Activity3026, {
  head: 'activity_boss_head',
  note: 'activity_boss_note',
  hero: <Spine src="res/ani/heroes/pirate" play="idle" scale={0.5} y={-72} />,
  color: 0xb02a1a,
  rays: 0xffb06a,
  more: 'activity_boss_ranks',
});

export { answers } from './activity3010';
