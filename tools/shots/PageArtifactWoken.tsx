import { prefab } from '../../src/prefab/kit';
import { popsUp, turns } from '../../src/prefab/kit/moves';
import { dark } from './pages/artifact';
import { Shown } from './pages/Shown';

/** An artifact has come awake, or has grown. */
export default prefab(Shown, ({ Node, Shade, Picture, Spine, Text, Ribbon, Glint, Row, TapArea }) => (
  <Node>
    <Shade />
    <Picture src="res/ui/award/halo" blend="add" y={30} scale={1.7} parts={[turns(18)]} />
    <Text text="artifact_awake" size={52} outline={0x6b0d10} fade={0xffd23e} width={620} height={76} y={306} parts={[popsUp(0.1)]} />
    <Node y={-150} parts={[popsUp(0.25)]}>
      <Spine src="res/ani/artifact/bowl" play="B2" then="B1" loop={false} scale={0.96} />
    </Node>
    <Glint scale={1.3} x={-210} y={150} />
    <Glint scale={1.2} x={220} y={60} after={0.9} />
    <Ribbon text="game_1629" width={380} height={76} size={40} y={-176} />
    <Row y={-248} gap={14} height={48} fit>
      <Text text="CfgSq1007" size={27} outline={dark} />
      <Text string="4M" size={32} outline={dark} fade={0xffd23e} />
    </Row>
    <Text text="game_1550" size={24} color={0xbfdcff} outline={dark} width={700} height={32} y={-322} />
    <TapArea width={1600} height={750} click="close" />
  </Node>
));
