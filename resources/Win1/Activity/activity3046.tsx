import { prefab } from '#prefab/kit/index';
import { Activity3046 } from '#views/activities/Activity3046';

/** A page that consists of a picture. */
export default prefab(Activity3046, ({ Page, Picture, Period, Glint }) => (
  <Page theme="festival">
    <Picture src="res/img/activity/3046/beasts" y={22} />
    <Period bind="timeLabel" string="" width={420} y={-236} />
    <Glint x={-20} y={120} />
    <Glint x={-240} y={-20} after={1.2} />
    <Glint x={250} y={10} after={2.3} />
  </Page>
));
