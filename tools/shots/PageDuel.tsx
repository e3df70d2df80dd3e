/*
 * Draws a betting table: a tappable panel for each of two bosses, a smaller one for the draw
 * between them, a clock on a dial and a row of stakes along the bottom. The side panels come from
 * one list and share one template, while laid and stakes supply prefabs that are set in through
 * Use. The spine named duel starts inactive and has depth 9, so it stays hidden until something
 * turns it on.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { laid, stakes } from './pages/bets';
import { Shown, startClocks } from './pages/Shown';

/**
 * Left side first: the index decides the facing, as the second boss gets a scale of -0.42 across
 * and is nudged to -4 instead of 4. The boss name becomes part of the spine path, so it must match
 * a resource. Edge and colour fill stacked panes 282 and 274 wide over a dark one of 288, which
 * leaves rims of 4 and 3 on each side.
 */
const sides = [
  {
    x: -236,
    colour: 0x3fa0ff,
    edge: 0xb8e0ff,
    boss: 'hippocampus',
    name: 'CfgConfig101001',
    odds: 'CfgConfig101002',
    all: '12.4M',
    own: '5M',
  },
  { x: 236, colour: 0xff5a4a, edge: 0xffc8b0, boss: 'stormlion', name: 'CfgConfig101003', odds: 'CfgConfig101004', all: '9.8M', own: '' },
] as const;

/** Two bosses meet; a tap lays the chosen stake on one of them, or on a draw. */
export default prefab(Shown, ({ Button, Count, Countdown, Frame, Light, Picture, Spine, TapArea, Text, Use, Window }) => (
  <Window theme="treasure" title="game_872" onHelp="tapped">
    {sides.map(({ x, colour, edge, boss, name, odds, all, own }, i) => (
      <TapArea x={x} y={0} width={282} height={400} click="tapped">
        <Frame look="prize_pane" width={288} height={406} color={0x2a1408} />
        <Frame look="prize_pane" width={282} height={400} color={edge} />
        <Frame look="prize_pane" width={274} height={392} color={colour} />
        <Light width={330} height={330} y={40} opacity={150} />
        <Picture src="res/ui/page/shadow" width={220} height={40} y={-76} />
        <Spine src={`SpineFish/${boss}`} play="run" scale={[i ? -0.42 : 0.42, 0.42]} x={i ? -4 : 4} y={36} />
        <Text text={name} size={32} outline={dark} align="left" width={130} height={42} x={-122} y={-118} />
        <Text text={odds} size={34} color={0xffe37a} outline={dark} align="right" width={110} height={42} x={122} y={-118} />
        <Use prefab={laid(all, own, 252)} y={-164} />
      </TapArea>
    ))}
    <Count icon="res/img/item/item_0" iconScale={0.5} string="84,120,000" width={214} x={-266} y={235} />
    <Button text="game_875" look="blue" small width={130} height={46} x={302} y={235} click="tapped" />
    <Picture src="res/ui/theme/everyday/dial" scale={1.16} y={112}>
      <Countdown shape="seconds" size={46} outline={dark} />
    </Picture>
    {/* Bets open, the two clash, or neither wins: shown over both. */}
    <Spine name="duel" src="res/ani/bossFighting/duizhan" depth={9} active={false} />
    <TapArea y={-112} width={164} height={176} click="tapped">
      <Frame look="card" width={164} height={176} />
      <Text text="CfgConfig101005" size={28} outline={dark} width={146} height={40} y={54} />
      <Text text="CfgConfig101006" size={36} color={0xffe37a} outline={dark} width={146} height={46} y={8} />
      <Use prefab={laid('420K', '', 144)} y={-52} />
    </TapArea>
    <Use prefab={stakes(101101)} y={-243} />
  </Window>
));

/**
 * For the Countdown on the dial, whose shape is 'seconds', so the number is kept below a minute.
 */
export const sample = (root: Node) => startClocks(root, 24);
