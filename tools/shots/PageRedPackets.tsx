/*
 * Draws a window with a gently moving packet on the left, a line with a number under it, and three
 * large buttons stacked on the right from one table. Everything it shows stands in the layout or
 * the table, so nothing has to be filled in once it is built.
 */
import { prefab } from '../../src/prefab/kit';
import { breathes } from '../../src/prefab/kit/moves';
import { dark } from './pages/invite';
import { Shown } from './pages/Shown';

/**
 * One entry for each button from top to bottom, at y 120, -4 and -128. Only an award that is not
 * empty adds the item picture with its number, so here just the first button has one.
 */
const ways = [
  { text: 'invite_take', look: 'green', award: '50' },
  { text: 'invite_send', look: 'yellow', award: '' },
  { text: 'invite_see', look: 'blue', award: '' },
] as const;

/** Three ways to a red packet. */
export default prefab(Shown, ({ Window, HeroPlace, Picture, Text, Node, Frame, Button, Glint, Row }) => (
  <Window theme="festival" title="invite_title" width={860} height={560}>
    <HeroPlace rays color={0xffc85a} width={240} height={300} x={-252} y={-160} />
    <Node x={-252} y={24} parts={[breathes(0.03, 2)]}>
      <Picture src="res/img/RedPackets/packet" scale={1.24} angle={-5} />
    </Node>
    <Glint x={-340} y={130} />
    <Frame look="well" width={270} height={46} x={-252} y={-206} />
    <Row x={-252} y={-205} gap={10} height={40} fit>
      <Text text="invite_friends" size={24} outline={dark} />
      <Text string="4" size={28} outline={dark} fade={0xffd23e} />
    </Row>
    {ways.map(({ text, look, award }, i) => (
      <Button text={text} look={look} size={28} width={460} height={96} x={142} y={120 - i * 124} click="tapped">
        {award !== '' && (
          <Picture src="res/img/item/item_2" scale={0.7} x={212} y={30}>
            <Text string={award} size={34} outline={dark} y={-22} />
          </Picture>
        )}
      </Button>
    ))}
  </Window>
));
