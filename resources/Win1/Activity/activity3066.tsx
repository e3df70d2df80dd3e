import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { DoorPage } from '#views/activities/doors/DoorPage';

/** The king of sharks challenges everybody. */
export default prefab(DoorPage, ({ Button, Glint, Page, Prize, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={516} color={0x1a4ac8} rays={0x8ad8ff}>
      <Spine src="SpineFish/sharkking" play="run" scale={1.2} x={-10} y={50} />
      <Text text="deep_head" size={40} outline={0x0a1f5c} fade={0xffe27a} width={660} height={56} y={210} />
      <Text text="deep_words" size={25} lineHeight={30} outline={dark} width={620} height={64} wrap y={-126} />
      <Button text="tip_334" width={300} height={78} size={34} y={-204} click="onGo" />
      <Glint x={-250} y={130} />
      <Glint x={240} y={60} after={1.5} />
    </Prize>
  </Page>
));
