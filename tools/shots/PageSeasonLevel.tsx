import { prefab } from '../../src/prefab/kit';
import { popsUp, turns } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

/** The player has reached a new level of the season. */
export default prefab(Shown, ({ Page, Shade, Picture, Text, Glint, Button, Node }) => (
  <Page theme="vip">
    <Shade />
    <Picture src="res/ui/award/halo" blend="add" y={10} scale={1.5} parts={[turns(18)]} />
    <Text text="season_level_up" size={56} outline={0x4a1084} fade={0xffd23e} width={900} height={74} y={296} parts={[popsUp(0.3)]} />
    <Node y={10} parts={[popsUp(0.1)]}>
      <Picture src="res/img/wing/fish_wing_10341" scale={2.7} y={30} />
      <Picture src="res/ui/theme/everyday/dial" scale={2.1} />
      <Text string="13" size={128} outline={0x4a1084} outlineWidth={10} fade={0xffd23e} y={2} />
    </Node>
    <Glint scale={1.4} x={-130} y={110} />
    <Glint scale={1.2} x={136} y={-40} after={0.9} />
    <Button text="common_6" width={260} height={80} size={34} y={-240} click="close" />
  </Page>
));
