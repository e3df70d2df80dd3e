import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { Win1NewPlayerQiHangShengDian } from '#views/voyage/Win1NewPlayerQiHangShengDian';

/** An animation at the beginning of the great voyage. The voyage's window opens after it. */
export default prefab(Win1NewPlayerQiHangShengDian, ({ Node, Shade, Spine, TapArea, Text }) => (
  <Node>
    <Shade />
    <Spine src="res/ani/voyage/departure" play="animation" loop={false} />
    <Text text="side_voyage" size={64} outline={0x6e0a10} fade={0xffd23e} width={700} height={90} y={280} parts={[popsUp(0.9)]} />
    <TapArea width={1700} height={750} click="goOn" />
  </Node>
));
