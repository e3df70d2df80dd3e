import { prefab } from '../../src/prefab/kit';
import { popsUp } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

/** The great voyage begins. Its window follows. */
export default prefab(Shown, ({ Node, Shade, Spine, Text }) => (
  <Node>
    <Shade />
    <Spine src="res/ani/voyage/departure" play="animation" loop={false} />
    <Text text="side_voyage" size={64} outline={0x6e0a10} fade={0xffd23e} width={700} height={90} y={280} parts={[popsUp(0.9)]} />
  </Node>
));
