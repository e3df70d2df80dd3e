import { prefab } from '../../src/prefab/kit';
import { popsUp, turns } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';
import { dark } from './pages/week';

/** How many golden cards the player has drawn. */
export default prefab(Shown, ({ Node, Shade, Picture, Text, Glint, Spine }) => (
  <Node>
    <Shade />
    <Picture src="res/ui/award/halo" blend="add" y={10} scale={1.6} parts={[turns(18)]} />
    <Spine src="res/ani/award/burst" play="open" loop={false} y={-60} />
    <Node y={-20} parts={[popsUp(0.15)]}>
      <Picture src="res/img/prizes/card_gold" scale={2.3} />
      <Text string="×15" size={72} outline={0x7a3605} fade={0xffd23e} y={-96} />
    </Node>
    <Glint scale={1.4} x={-170} y={170} />
    <Glint scale={1.2} x={176} y={60} after={0.9} />
    <Text text="game_1477" size={54} outline={dark} fade={0xffd23e} width={800} height={70} y={310} />
  </Node>
));
