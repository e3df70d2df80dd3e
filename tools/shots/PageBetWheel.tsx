/*
 * Shows a bet's result: a wheel of ten pictures at the left, and at the right a panel that pops up
 * with the element, two rewards and a button. Rewards are mapped from a constant list. The
 * sentence in the panel is put together from several translations, so its label starts out without
 * them and sample writes the text once the tree exists.
 */
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { popsUp } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

/**
 * One colour for each of the five elements. The wheel has ten prizes, and (i % 5) + 1 runs through
 * the pictures twice: places 0 and 5 both show element_1.
 */
const colours = [0xb8c4dc, 0x7ad86a, 0x6ab4ff, 0xff8a5a, 0xe0b070];
/**
 * Rows stand at y = -52 - i * 60, so at -52 and -112. A third would be centred at -172 and overlap
 * the button at -184.
 */
const won = [
  { text: 'game_949', count: '9,900,000' },
  { text: 'game_951', count: '500,000' },
] as const;

/** The wheel stops at the toad's element, and beside it stands what the bet has brought. */
export default prefab(Shown, ({ Button, Frame, Glint, Node, Picture, Ribbon, Text, Wheel, Window }) => (
  <Window theme="treasure" title="tip_282" close={false} width={860}>
    <Wheel
      x={-178}
      y={-22}
      colors={colours}
      prizes={Array.from({ length: 10 }, (_, i) => <Picture src={`res/img/bets/element_${(i % 5) + 1}`} scale={0.66} y={-2} />)}
    >
      <Picture src="res/img/newPlayerJumpFishery/fishIcon/319" scale={0.86} />
    </Wheel>
    {/* Comes up when the wheel has stopped; with a lost bet there are no rewards in it. */}
    <Node x={236} y={-22} parts={[popsUp(0.2)]}>
      <Frame look="panel" width={300} height={452} />
      <Picture src="res/img/bets/element_1" scale={1.1} y={152} />
      <Glint x={44} y={192} />
      <Ribbon text="CfgConfig100801" width={210} y={88} />
      <Text name="said" string="" size={22} color={0xd6f5dc} outline={dark} width={272} y={20} />
      {won.map(({ text, count }, i) => (
        <Node y={-52 - i * 60}>
          <Frame look="row" width={276} height={56} />
          <Text text={text} size={22} align="left" outline={dark} width={150} height={48} wrap x={-128} />
          <Text string={count} size={24} align="right" color={0xffe37a} outline={dark} width={110} height={32} x={128} />
        </Node>
      ))}
      <Button text="tip_295" width={220} height={62} size={28} y={-184} click="tapped" />
    </Node>
  </Window>
));

export const sample = (root: Node) => {
  // The window has many labels, so this one is found by the name given to its Text tag. If the two
  // names differ, find gives undefined and the line just stays as it was.
  const said = root.getComponentsInChildren(Label).find(({ node }) => node.name === 'said');
  // A Text tag takes one key, and this sentence needs three, joined by spaces. They are looked up
  // once, so the label won't follow a later change of language by itself.
  if (said) said.string = ['game_686', 'CfgConfig100801', 'game_684'].map((key) => i18nMgr._getLabel(key)).join(' ');
};
