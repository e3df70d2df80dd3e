/*
 * Shows one large picture with a period line and three glints over it; the glints' after values
 * differ, and centreWindow turns the page into the default export.
 */
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

/** A page that is a picture. */
const page = prefab(Shown, ({ Page, Picture, Period, Glint }) => (
  <Page theme="festival">
    <Picture src="res/img/activity/3046/beasts" y={22} />
    <Period string="2026.05.01 - 2026.05.08" width={320} y={-236} />
    <Glint x={-20} y={120} />
    <Glint x={-240} y={-20} after={1.2} />
    <Glint x={250} y={10} after={2.3} />
  </Page>
));

export default centreWindow(page, 'activity_3046');
