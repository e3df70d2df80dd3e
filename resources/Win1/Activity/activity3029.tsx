/*
 * Shows the packs of one price tab at a time, under a banner with the time left. Changing the tab
 * calls onPrice, and the list of packs lies over the area of the tabs, whose own panel is turned
 * off. The reply tells the state of twelve goods.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { soft } from '#prefab/kit/letters';
import { Activity3029 } from '#views/activities/offers/Activity3029';

/** Three packs for sale. Each unlocks the next one, which is richer. The god of wealth presents them. */
export default prefab(Activity3029, ({ Page, Prize, Spine, Speech, Picture, Text, Glint, Pages, Packs }) => (
  <Page theme="festival">
    <Prize width={714} height={136} y={190} color={0xe8602a} rays={0xffe07a}>
      <Spine src="res/ani/heroes/wealth" play="idle" scale={0.42} x={-262} y={-62} />
      <Speech text="year_cut" size={26} width={310} height={76} x={-14} y={22} />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={0x6e0a10} width={430} height={28} x={6} y={-46} />
      <Picture src="res/img/prizes/chest_3_open" scale={1.1} x={268} y={2} />
      <Glint x={236} y={36} />
      <Glint x={300} y={6} after={1.5} />
    </Prize>
    <Pages bind="pages" panel={false} change="onPrice" tabWidth={150} width={738} height={338} y={-101} />
    <Packs bind="list" look="lines" width={722} height={338} y={-96} />
  </Page>
));

export const answers: Answers = {
  // The ids run from 8021 to 8032. Taken in threes, the states are 2, 1, 0 for the first group and
  // 1, 0, 0 for the other three.
  ActivitynewYearCutResp: () => ({
    Info: Array.from({ length: 12 }, (_, i) => ({ GoodsID: 8021 + i, State: i === 0 ? 2 : i === 1 || (i > 2 && i % 3 === 0) ? 1 : 0 })),
  }),
};
