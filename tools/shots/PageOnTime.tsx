/*
 * Shows a gift of gold beside a mermaid, with its hours, a note and a button below. It needs no
 * sample function because its amounts are written into the page. Things inside the prize panel are
 * placed from the panel's own middle, so moving the panel takes them along, while the two lines
 * and the button below must be moved by hand.
 */
import { prefab } from '../../src/prefab/kit';
import { breathes } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

const dark = 0x071a38;
/**
 * Spread before the width, height and place, so a text can still override these. The hours line
 * uses its own fade instead.
 */
const soft = { size: 23, color: 0xc4e0ff, outline: dark } as const;

/** Gold for who comes at noon or in the evening. */
export default prefab(Shown, ({ Window, Prize, Picture, Text, Row, Button, HeroPlace, Spine, Glint, Node, Frame }) => (
  <Window theme="everyday" title="title_on_time">
    <HeroPlace color={0x6fd0ff} width={210} height={280} x={-284} y={-160} />
    <Spine src="res/ani/heroes/mermaid" play="idle" scale={0.92} x={-284} y={-150} />
    <Prize width={486} height={330} x={136} y={68} color={0x2a8ae8} rays={0xffe89a}>
      <Node y={60} parts={[breathes(0.03, 2)]}>
        <Picture src="res/ui/goods/gold_6" scale={1.5} />
      </Node>
      <Text string="×50,000" size={50} outline={dark} fade={0xffd23e} y={-64} />
      <Frame look="well" width={400} height={44} y={-124} />
      <Row y={-123} gap={10} height={36} fit>
        <Text string="VIP4" size={24} outline={dark} fade={0xffd23e} />
        <Text text="tip_713" size={24} outline={dark} />
        <Text string="+30,000" size={26} outline={dark} fade={0x9aff7a} />
      </Row>
      <Glint x={-110} y={100} />
      <Glint x={124} y={60} after={1.4} />
    </Prize>
    <Text text="on_time_hours" size={24} outline={dark} fade={0xffec9a} width={486} height={32} x={136} y={-124} />
    <Text text="tip_712" params={['5,000', '30K']} {...soft} width={486} height={30} x={136} y={-158} />
    <Button text="art_13" width={300} height={82} size={38} x={136} y={-226} click="tapped" />
  </Window>
));
