/*
 * Shows a herald beside a heading and a scrolled text, and exports the page wrapped by
 * centreWindow under 'activity_3030'. The text's width of 414 stays within the 418 that the
 * scroll's 450 leaves after 16 of padding on both sides, so a wider text needs a wider scroll.
 */
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

/** What the server has to tell, and the one who brings it. */
const page = prefab(Shown, ({ Page, Prize, Spine, Banner, Frame, Scroll, Text, Glint }) => (
  <Page theme="festival">
    <Prize width={236} height={516} x={-238} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/heroes/herald" play="idle" scale={0.8} x={-6} y={-150} />
      <Glint x={-76} y={170} />
      <Glint x={80} y={60} after={1.5} />
    </Prize>
    <Banner text="news_title" width={470} size={30} x={122} y={212} />
    <Frame look="own" width={470} height={410} x={122} y={-52} />
    <Scroll fit padding={16} width={450} height={386} x={122} y={-52}>
      <Text text="news_words" size={25} lineHeight={33} align="left" width={414} wrap x={18} />
    </Scroll>
  </Page>
));

export default centreWindow(page, 'activity_3030');
