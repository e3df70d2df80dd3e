/*
 * Compares an artifact's present bonuses with those of its next level, with the picture at the
 * left and the price with its button below. The table is built by mapping over the bonus names,
 * and two shared x positions keep headings and values in line. Numbers in the table are fixed
 * texts; only the price cell is filled afterwards, by sample.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Artifact, dark } from './pages/artifact';
import { fillCells, Shown } from './pages/Shown';

/**
 * Each name gives one row at y = 154 - i * 55, so the five stand at 154, 99, 44, -11 and -66. The
 * const assertion keeps the literal types, which lets a mistyped key be caught where text takes
 * it.
 */
const bonuses = ['CfgSq1002', 'CfgSq1003', 'CfgSq1004', 'CfgSq1005', 'CfgSq1006'] as const;
/**
 * These are x positions, not bonus values. The columns are centred at now + 92 = 218 and next + 60
 * = 346, the latter also being the centre of the highlighted frame.
 */
const [now, next] = [126, 286];

/** What an artifact gives now, what its next level would, and what that costs. */
export default prefab(Shown, ({ Window, Prize, Frame, Text, PictureButton, Item, Button, Node, Glint }) => (
  <Window theme="treasure" title="title_artifacts" width={940}>
    <Prize width={330} height={500} x={-266} y={-14} color={0xd8552a} rays={0xffd86a}>
      <Artifact kind={2} level={3} scale={0.94} y={-104} />
      <Glint x={-100} y={60} />
      <Glint x={104} y={130} after={1.5} />
    </Prize>
    <PictureButton src="res/ui/kit/arrow" x={-416} y={-14} click="tapped" />
    <PictureButton src="res/ui/kit/arrow" scale={[-1, 1]} x={-116} y={-14} click="tapped" />

    <Frame look="panel" width={528} height={346} x={178} y={62} />
    <Frame look="own" width={134} height={342} x={next + 60} y={62} />
    <Text string="Lv.3" size={25} outline={dark} x={now + 92} y={206} />
    <Text text="game_1640" size={23} outline={dark} fade={0xffd23e} width={130} height={34} x={next + 60} y={206} />
    {bonuses.map((bonus, i) => (
      <Node y={154 - i * 55}>
        <Frame look="row" width={348} height={50} x={94} />
        <Text text={bonus} size={22} lineHeight={22} align="left" outline={dark} width={252} height={48} wrap x={-66} />
        <Text string="40%" size={25} outline={dark} x={now + 92} />
        <Text string="50%" size={26} outline={dark} fade={0x9aff7a} x={next + 60} />
      </Node>
    ))}

    <Frame look="row" width={528} height={116} x={178} y={-188} />
    <Text text="game_1641" size={23} align="left" color={0xd6f5dc} outline={dark} width={140} height={56} wrap x={-70} y={-188} />
    <Item look={null} size={84} x={112} y={-178} />
    <Text string="420/400" size={23} outline={dark} x={112} y={-226} />
    <Button text="tip_589" width={208} height={76} size={32} x={326} y={-188} click="tapped" />
  </Window>
));

/**
 * One inner list for the one Item in the window, the cell of the price.
 */
export const sample = (root: Node) => fillCells(root, [[11003]]);
