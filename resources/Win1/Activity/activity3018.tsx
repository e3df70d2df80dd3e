import { Spine } from '#prefab/kit/basics';
import { Activity3018 } from '#views/activities/steps/Activity3018';
import { ladderPage } from './activity3010';

/** Rewards for the gold that a player owns. */
export default ladderPage(Activity3018, {
  head: 'activity_rich_head',
  note: 'activity_rich_note',
  hero: <Spine src="res/ani/heroes/toad" play="idle" scale={0.54} y={-66} />,
  color: 0xc87a0a,
  rays: 0xffe07a,
  pictures: 0.5,
});

export { answers } from './activity3010';
