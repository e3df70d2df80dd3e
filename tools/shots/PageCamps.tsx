/*
 * Shows a contest between two camps: their panels side by side under a row of buttons, a shared
 * bar comparing the totals, and the player's own progress at the foot. Both panels and both totals
 * come from the same `camps` list, with `side` mirroring every offset around the middle. Texts and
 * scores are fixed in the list and the markup, while `sample` supplies the clock, the heads and
 * the box track once the tree exists.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import { ComHeadItem } from '#common/items/ComHeadItem';
import { Clip } from '#engine/draw/Clip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { part } from '../../src/prefab/Spec';
import { Shown, startClocks } from './pages/Shown';

const dark = 0x071a38;
/**
 * Spread into the three small lines at the bottom so that they look alike; each adds only its
 * text, parameters and place.
 */
const note = { size: 22, color: 0xbfdcff, outline: dark } as const;
/**
 * Size of one camp's panel. The centres lie at ±231, so the two meet in the middle and span 924,
 * the width typed by hand for the bar below; the frame around them is 8 wider and 10 higher. The
 * beast and its light sit in a node with `Clip`, 246 high, because the rays are 620 wide and would
 * otherwise spill over the neighbouring camp.
 */
const [width, height] = [462, 262];

/**
 * `side` is -1 for left and 1 for right, and x offsets are multiplied by it. A positive offset
 * moves outwards, as with the heads at ±187, and a negative one moves towards the middle, as with
 * the beast at `side * -10`. The totals are plain text, so the bar does not follow them: 128,400
 * of 224,650 is about 0.57, the value written in the markup. Change one and the other must be
 * worked out again.
 */
const camps = [
  {
    side: -1,
    color: 0xd8342a,
    ribbon: 'red',
    name: 'CfgConfig1119',
    stage: 'CfgConfig1127',
    beast: 'Xunshou_11',
    total: '128,400',
    bonus: 1.2,
  },
  {
    side: 1,
    color: 0x2a6ae0,
    ribbon: 'blue',
    name: 'CfgConfig1118',
    stage: 'CfgConfig1126',
    beast: 'Xunshou_12',
    total: '96,250',
    bonus: 1.5,
  },
] as const;

/** Two camps with their beasts; the player has joined the red one. */
export default prefab(
  Shown,
  ({ Window, Node, Frame, Rays, Spine, Picture, Ribbon, Text, TimeLeft, Button, Head, PictureBar, Boxes, Box, Light, Row }) => (
    <Window theme="treasure" title="game_1328" onHelp="tapped" width={980}>
      <Button text="tip_786" look="blue" small width={164} height={46} x={-372} y={232} click="tapped" />
      <Button text="tip_775" look="blue" small width={164} height={46} x={-200} y={232} click="tapped" />
      <TimeLeft width={160} y={228} />
      <Button text="game_1417" look="blue" small width={164} height={46} x={200} y={232} click="tapped" />
      <Button text="festival_gifts" look="yellow" small width={164} height={46} x={372} y={232} click="tapped" />

      {camps.map(({ side, color, ribbon, name, stage, beast }) => (
        <Node x={(side * width) / 2} y={72}>
          <Frame look="prize_pane" width={width} height={height - 8} color={color} />
          <Node width={width} height={height - 16} parts={[part(Clip)]}>
            <Rays width={620} color={0xffe0a0} opacity={150} />
            <Light width={320} height={300} color={0xffe0a0} opacity={150} />
            <Spine src={`res/ani/xxdzz/${beast}`} play="idle" scale={0.58} x={side * -10} y={-112} />
          </Node>
          <Ribbon text={name} look={ribbon} width={250} height={50} x={side * -10} y={102} />
          <Frame look="well" width={254} height={32} x={side * -10} y={66} />
          <Text text={stage} size={22} outline={dark} width={246} height={28} x={side * -10} y={67} />
          {[0, 1, 2].map((i) => (
            <Node x={side * (width / 2 - 44)} y={82 - i * 80}>
              <Head scale={0.7} />
              <Picture src={`res/ui/page/medal_${i + 1}`} scale={0.5} x={side * -34} y={-16} />
            </Node>
          ))}
        </Node>
      ))}
      <Frame look="prize" width={2 * width + 8} height={height + 10} y={71} />
      <Picture src="res/img/xxdzz/versus" scale={0.86} y={78} />
      <Button text="game_1338" width={170} height={62} x={-221} y={-42} click="tapped" />
      <Button string="" look="red" small width={124} height={54} x={221} y={-40} click="tapped">
        <Picture src="res/img/item/item_10807" scale={0.66} x={-26} y={4} />
        <Text string="3" size={27} outline={0x6b0d10} x={24} y={2} />
      </Button>

      <Picture src="res/ui/festival/blue" sliced={[22, 18, 22, 18]} width={924} height={38} y={-92} />
      <PictureBar src="res/ui/festival/red" ends={22} value={0.57} width={924} height={38} y={-92} />
      {camps.map(({ side, total, bonus }) => (
        <Row gap={16} fit height={30} x={side * 320} y={-91}>
          <Text string={total} size={24} outline={dark} />
          <Row fit height={30}>
            <Text string={`${bonus}`} size={22} outline={dark} fade={0xffd23e} />
            <Text text="game_343" size={22} outline={dark} fade={0xffd23e} />
          </Row>
        </Row>
      ))}

      <Frame look="row" width={196} height={108} x={-366} y={-171} />
      <Picture src="res/img/xxdzz/crest_red" scale={0.5} x={-424} y={-168} />
      <Text text="game_1275" size={22} outline={dark} width={124} height={28} x={-334} y={-146} />
      <Text string="260" size={34} outline={dark} fade={0xffe27a} x={-334} y={-184} />
      <Boxes open="tapped" width={544} height={108} x={12} y={-171} />
      <Frame look="row" width={168} height={108} x={380} y={-171} />
      <Box string="100" state="shut" x={338} y={-152} />
      <Text text="tip_268" size={22} outline={dark} width={84} height={28} x={418} y={-152} />
      <Text string="60/100" size={23} outline={dark} x={418} y={-186} />
      <Text text="game_1329" params={['2027.01.02 23:59:59']} {...note} y={-244} />
      <Row gap={24} fit height={28} y={-271}>
        <Text text="tip_392" params={['2026.12.24', '2027.01.03']} {...note} />
        <Text text="game_342" {...note} />
      </Row>
    </Window>
  ),
);

export const sample = (root: Node) => {
  // Read as seconds: 1 hour, 10 minutes and 10 seconds.
  startClocks(root, 4210);
  // Three heads stand in each panel, so the six get numbers 3 to 8, the first three in the red
  // camp because it comes first in `camps`.
  root.getComponentsInChildren(ComHeadItem).forEach((head, i) => {
    head.setHead(i + 3);
  });
  // With 340 the boxes at 50 and 200 are reached and only the first is taken, so the second is
  // left to be opened and 500 is the next goal. The single box marked 100 at the right is not part
  // of this track; its state and its "60/100" are set in the markup.
  root.getComponentInChildren(BoxTrack)?.fill(
    340,
    [50, 200, 500, 1000, 2000].map((at, i) => ({ at, awards: [0, 100_000], taken: i < 1 })),
  );
};
