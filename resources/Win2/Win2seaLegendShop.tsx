/*
 * Lays out two passes from one list, with a picture, a text, the prizes and a buy button for each.
 * The index sets the place and the small differences: the second pass moves its picture to the
 * left to make room for a cannon. Heads, prizes, states and buttons are bound as lists in the
 * order of the passes, so the view can treat the two alike.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { Win2seaLegendShop } from '#views/legend/Win2seaLegendShop';

/**
 * The order counts: index 0 is at x = -204 and index 1 at 204, which leaves 12 between cards of
 * 396. The index also sets the note's parameter, 2 for the first pass and 3 for the second.
 */
const passes = [
  { picture: 'pass_gold', text: 'legend_pass_1', color: 0xffa834 },
  { picture: 'pass_diamond', text: 'legend_pass_2', color: 0x6a5cff },
] as const;

/** The two passes for the sea king's tasks, side by side, with what each brings at once. */
export default prefab(Win2seaLegendShop, ({ Buy, Faces, Frame, Glint, Items, Node, Picture, Prize, Spine, Text, Window }) => (
  <Window theme="vip" title="side_legend" width={880}>
    {passes.map(({ picture, text, color }, i) => (
      <Node x={-204 + i * 408} y={-16}>
        <Frame look="card" width={396} height={506} />
        <Prize width={372} height={230} y={126} color={color} rays={0xfff0b0} />
        <Node x={i ? -92 : 0} y={120} parts={[breathes(0.03)]}>
          <Picture src={`res/img/seaLegend/${picture}`} scale={1.1} />
        </Node>
        <Glint x={i ? -50 : 44} y={170} after={i * 1.4} />
        {i === 1 && <Spine bind="paoPare" src="res/ani/pao/v10227" play="stand" scale={0.7} x={94} y={80} />}
        {i === 1 && <Text text="game_801" size={22} outline={dark} width={168} height={30} x={94} y={32} />}
        <Text text={text} size={25} outline={dark} width={360} height={36} y={-10} />
        <Text text="legend_pass_note" params={[i + 2]} size={22} color={soft} outline={dark} width={360} height={30} y={-42} />
        <Text bindAll="heads" string="" size={27} outline={0x7a3605} fade={0xffd23e} width={360} height={38} y={-80} />
        <Items bindAll="parents" size={76} gap={12} y={-136} />
        <Faces
          bindAll="states"
          shown="buy"
          y={-212}
          ways={{
            buy: <Buy bindAll="btns" look="green" width={250} height={64} size={29} />,
            owned: <Text text="tip_455" size={30} color={0x9cff7a} outline={dark} width={250} height={44} />,
          }}
        />
      </Node>
    ))}
  </Window>
));

/**
 * Two unlike flags for the two passes, so that a picture doesn't show both in the same way.
 */
export const sample = (root: EngineNode) => root.getComponent(Win2seaLegendShop)?.initUI([true, false]);
