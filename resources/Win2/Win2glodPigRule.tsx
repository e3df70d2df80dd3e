import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { pigMultiples } from '#rules/room/reels';
import { Win2glodPigRule } from '#views/fishing/games/Win2glodPigRule';

/** Explains what the reels of a golden pig pay. */
export default prefab(Win2glodPigRule, ({ Frame, Light, Node, Picture, Text, Window }) => (
  <Window theme="treasure" title="game_863" width={860} height={470}>
    {pigMultiples.map((multiple, i) => (
      <Node x={(i - 2) * 156} y={48}>
        <Frame look="card" width={146} height={196} />
        <Light width={170} height={170} color={0xffc85a} opacity={120} y={22} />
        <Picture src={`res/img/goldpig/pig_${i + 2}`} scale={0.8} y={22} />
        <Text text="game_874" size={30} outline={dark} width={30} height={40} x={-30} y={-70} />
        <Text string={`${multiple}`} font="res/font/jin25" size={34} align="left" width={90} height={44} x={-14} y={-70} />
      </Node>
    ))}
    <Text text="pig_rule" size={24} lineHeight={32} outline={dark} wrap width={770} height={104} y={-124} />
  </Window>
));
