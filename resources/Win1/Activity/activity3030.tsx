/*
 * Shows a title and a longer text that both come from the server, next to a character. The text
 * wraps at a width of 414 and sits in a scrolling area 386 high, so a long announcement stays
 * inside its frame.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Activity3030 } from '#views/activities/doors/Activity3030';

/** An announcement from the server, with the character that delivers it. */
export default prefab(Activity3030, ({ Banner, Frame, Glint, Page, Prize, Scroll, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={236} height={516} x={-238} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/heroes/herald" play="idle" scale={0.8} x={-6} y={-150} />
      <Glint x={-76} y={170} />
      <Glint x={80} y={60} after={1.5} />
    </Prize>
    <Banner bind="titleLabel" string="" width={470} size={30} x={122} y={212} />
    <Frame look="own" width={470} height={410} x={122} y={-52} />
    <Scroll fit padding={16} width={450} height={386} x={122} y={-52}>
      <Text bind="desLabel" string="" size={25} lineHeight={33} align="left" width={414} wrap x={18} />
    </Scroll>
  </Page>
));

export const answers: Answers = {
  // Title has a capital and content has none, and the keys must stay so. The line breaks are part
  // of the text, and a double one leaves an empty line between the two lists.
  GetactivityNewsInfoReq: () => ({
    Title: 'News from the sea',
    content: 'Now:\n· VIP Gift (until 05.08)\n· Dragon Chest (until 05.09)\n\nSoon:\n· Idle Voyage (from 05.10)',
  }),
};
