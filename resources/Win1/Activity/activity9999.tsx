import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { DoorPage } from '#views/activities/doors/DoorPage';

/** A picture of riches. Its page has no button. */
export default prefab(DoorPage, ({ Glint, Page, Picture, Prize, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={516} color={0xe0901a} rays={0xfff0a0}>
      <Picture src="res/ui/goods/gold_6" scale={1.7} x={-222} y={-70} />
      <Picture src="res/ui/goods/stone_5" scale={1.7} x={222} y={-70} />
      <Spine src="res/ani/heroes/wealth" play="idle" scale={0.9} y={-184} />
      <Text text="best_head" size={42} outline={0x6e0a10} fade={0xffe27a} width={660} height={58} y={212} />
      <Text text="best_words" size={26} lineHeight={30} outline={dark} width={640} height={64} wrap y={-212} />
      <Glint x={-280} y={0} />
      <Glint x={270} y={20} after={1.2} />
      <Glint x={-90} y={130} after={2.3} />
    </Prize>
  </Page>
));
