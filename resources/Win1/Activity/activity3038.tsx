import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { DoorPage } from '#views/activities/doors/DoorPage';

/** The two lovers who meet once a year, with the bridge of magpies between them. */
export default prefab(
  DoorPage,
  ({ Button, Glint, Light, Page, Picture, Prize, Spine, Text }) => (
    <Page theme="festival">
      <Prize width={714} height={516} color={0x9a40c0} rays={0xd070b8}>
        <Light width={340} height={340} y={60} color={0xffd0f0} />
        <Spine src="res/ani/qixi/bridge" play="idle" scale={0.8} y={6} />
        <Spine src="res/ani/heroes/cowherd" play="idle" scale={0.6} x={-246} y={-66} />
        <Spine src="SpineFish/zhinv" play="idle" scale={0.6} x={246} y={-40} />
        <Picture src="res/ui/festival/roses" x={0} y={40} />
        <Text text="roses_title" size={40} outline={0x4a1084} fade={0xffe27a} width={660} height={56} y={212} />
        <Text text="roses_words" size={25} lineHeight={30} outline={dark} width={620} height={64} wrap y={-130} />
        <Button text="game_1099" width={300} height={76} size={32} y={-206} click="onGo" />
        <Glint x={-60} y={110} />
        <Glint x={70} y={60} after={1.5} />
      </Prize>
    </Page>
  ),
  { to: 'roses' },
);
