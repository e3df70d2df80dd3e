/*
 * Sets a banner with the shopkeeper, a speech bubble and the remaining time above a list of packs.
 * Apart from timeLabel, the banner's content is fixed here; the packs come in through the part
 * named list, which the view Activity3042 fills.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3042 } from '#views/activities/offers/Activity3042';

/** Packs of which only a certain number are for sale, and the character who sells them. */
export default prefab(Activity3042, ({ Glint, Packs, Page, Picture, Prize, Speech, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={156} y={180} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/heroes/shopkeeper" play="idle" scale={0.5} x={-262} y={-74} />
      <Speech text="limited_head" size={26} width={330} height={84} x={-10} y={20} />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={380} height={30} x={-10} y={-54} />
      <Picture src="res/img/prizes/chest_4_open" scale={1.1} x={262} y={2} />
      <Glint x={230} y={40} />
      <Glint x={296} y={10} after={1.5} />
    </Prize>
    <Packs look="lines" bind="list" width={722} height={356} y={-84} />
  </Page>
));

export const answers: Answers = {
  // The six entries carry no ID, so only their order can tell which pack a Times belongs to. Keep
  // the order when changing the numbers.
  ShiYiTeHuiInfoResp: () => ({ Info: [0, 2, 1, 5, 10, 20].map((Times) => ({ Times })) }),
};
